// The answers to one question beside the kinds of videos: which instrument, genre or tool? It covers them
// while it is open.
//     answers->Open(LocaleManager::getLiteral("song_which_genre"), [this] { ShowChoices(); });
//     answers->Add("New_GUI/Music/Genre", isChosen, [this] { genre = jazz; }).title = "Jazz";
#pragma once
#include <functional>
#include <memory>
#include <string>
#include <string_view>

#include "platform/ui/Focus.h"
#include "platform/ui/widgets/ListRow.h"
#include "ui/widgets/Rows.h"

namespace platform {
class Button;
class Label;
class Picture;
}  // namespace platform

class UIAnswerList : public platform::Component {
public:
    void Open(std::string question, std::function<void()> whenClosed);
    void ExplainFit();  // where the answers have bars or a question mark
    void Close();       // with an answer or without one

    template <class Row = platform::ListRow>
    Row& Add(std::string_view rowTemplate, bool isChosen, std::function<void()> choose) {
        auto& row = AddRow<Row>(rowTemplate, *items);
        row.isChosen = isChosen;
        row.Listen(row.clicked, [this, choose = std::move(choose)] {
            choose();
            Close();
        });
        if (std::exchange(isEmpty_, false) || isChosen) platform::Focus::Set(&row);
        return row;
    }

    // The button that opens the list asks until there is an answer, and then shows it.
    static void Ask(platform::ListRow& button, std::string icon, std::string question);
    static void ShowAnswer(platform::ListRow& button, std::shared_ptr<platform::Picture> picture,
                           std::string answer, std::string note);

    // ---- Set by its template.
    platform::Ref<platform::Label> title;
    platform::Ref<platform::SceneObject> items, aboutFit;
    platform::Ref<platform::Button> closeButton;

    void Awake() override;

private:
    std::function<void()> whenClosed_;
    bool isEmpty_ = true;
};
