/*
 * Runs a list of answers from Open to Close. Open empties the list and the caller then adds its
 * rows; a chosen row runs its action first and Close second, so the closing callback already sees
 * the new answer. The close button and the gamepad end in the same Close, without an answer.
 */
#include "ui/collections/options/UIAnswerList.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "services/texts/LocaleManager.h"
#include "ui/input/GamepadGUIController.h"

using namespace platform;

COMPONENT(UIAnswerList, title, items, aboutFit, closeButton)

void UIAnswerList::Awake() {
    Listen(closeButton->clicked, [this] { Close(); });
}

void UIAnswerList::Open(std::string question, std::function<void()> whenClosed) {
    whenClosed_ = std::move(whenClosed);
    GetObject().SetActive(true);
    title->text = std::move(question);
    // Hidden at each opening, so ExplainFit has to be called after Open.
    aboutFit->SetActive(false);
    ClearRows(*items);
    // Lets the first row added take the focus, until a chosen one claims it.
    isEmpty_ = true;
    Widget& panel = GetObject().NeedComponent<Widget>();
    panel.Appear();
    GamepadGUIController::Open(panel, [this] { Close(); });
}

void UIAnswerList::ExplainFit() {
    aboutFit->SetActive(true);
}

void UIAnswerList::Close() {
    if (!GetObject().IsActiveSelf()) return;
    GamepadGUIController::Close(GetObject().NeedComponent<Widget>());
    GetObject().SetActive(false);
    // Emptied before the call, so the callback can open the list again and keep its new callback.
    if (const auto then = std::exchange(whenClosed_, nullptr)) then();
}

void UIAnswerList::Ask(ListRow& button, std::string icon, std::string question) {
    button.icon = std::move(icon);
    button.isChosen = true;
    button.portrait = std::shared_ptr<Picture>();
    button.title = std::move(question);
    button.text = LocaleManager::getLiteral("_shelf_choose");
}
void UIAnswerList::ShowAnswer(ListRow& button, std::shared_ptr<Picture> picture, std::string answer,
                              std::string note) {
    button.icon = "";
    button.isChosen = false;
    button.portrait = std::move(picture);
    button.title = std::move(answer);
    button.text = std::move(note);
}
