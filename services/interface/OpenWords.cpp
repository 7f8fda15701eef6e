#include "services/interface/OpenWords.h"

#include <algorithm>
#include <vector>

#include "data/DAOExcel.h"
#include "data/OfThisGame.h"
#include "data/tables/Video.h"
#include "platform/core/Text.h"
#include "platform/render/Picture.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/saving/OnlyInSaves.h"
#include "services/startup/Loader.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/UIController.h"

namespace {

using OpenWords::Kind;
using OpenWords::Words;

struct Open {
    Words words;
    bool isOnScreen = true;  // false: it waits to be shown again
};
DAO::OfThisGame<std::vector<Open>> open;

constexpr std::string_view keptWords = "words";
namespace At {
enum { Kind, Face, Speaker, Number, TitleLength, TextLength, ButtonLength, Count };
}

Words Read(const OnlyInSaves::Kept& kept) {
    std::string_view rest = kept.about;
    const auto next = [&](std::int64_t length) {
        const std::string_view part = rest.substr(0, std::size_t(length));
        rest.remove_prefix(part.size());
        return std::string(part);
    };
    const auto& numbers = kept.numbers;
    Words words{.kind = Kind(numbers[At::Kind])};
    words.title = next(numbers[At::TitleLength]);
    words.text = next(numbers[At::TextLength]);
    words.button = next(numbers[At::ButtonLength]);
    words.picture = rest;
    words.face = numbers[At::Face];
    words.speaker = numbers[At::Speaker];
    words.number = numbers[At::Number];
    return words;
}

constexpr std::int64_t olderSelf = -1;  // stands for the player's older self, who has no row and so no id

VidstarController* Find(std::int64_t vidstar) {
    if (vidstar == olderSelf) return Narrativa::GetOldMeController().Get();
    return vidstar == 0 ? nullptr : VidstarDAO::GetVidstarController(vidstar).Get();
}

void Say(const Words& words, bool isAtOnce) {
    if (words.kind == Kind::AboutAds) return Ui::ShowPopupCPM();
    if (words.kind == Kind::Mark) return Ui::ShowPopupMark(int(words.number));
    if (words.kind == Kind::Comments) {
        const auto video = DAO::DAOExcel::Video->getByid(words.number);
        return video && UIController::instance ? UIController::instance->ShowVideoComments(video) : void();
    }
    Ui::Say({.title = words.title,
             .text = words.text,
             .face = Find(words.face),
             .speaker = Find(words.speaker),
             .picture = words.picture.empty() ? nullptr : platform::Picture::Load(words.picture),
             .yes = words.button,
             .isAtOnce = isAtOnce});
}

}  // namespace

std::int64_t OpenWords::IdOf(const VidstarController* speaker) {
    const std::int64_t id = speaker ? speaker->GetID() : 0;
    return speaker && id == 0 && speaker == Narrativa::GetOldMeController().Get() ? olderSelf : id;
}

Words OpenWords::CommentsOn(const DAO::Video& video) {
    return {.kind = Kind::Comments, .number = video.Id};
}

// True during a contest, concert or show: words wait for its end, and then the player may go home at once.
static bool IsStarOnStage() {
    const UIController* const screens = UIController::instance.Get();
    return screens && (screens->IsMiniGameVisible() || !screens->pedoMostrarPopUps());
}

std::function<void(bool)> OpenWords::Keep(Words words) {
    const bool canBeHeard = !IsStarOnStage() && (!Loader::Here().isCeremony || Loader::Here().hasSpeeches);
    if (canBeHeard && !Loader::IsInHouse()) return {};
    open->push_back({words});
    return [words = std::move(words)](bool) { WereRead(words); };
}

void OpenWords::WereRead(const Words& words) {
    const auto read = std::ranges::find(*open, words, &Open::words);
    if (read != open->end()) open->erase(read);
}

bool OpenWords::AreOpen(const Words& words) {
    return std::ranges::count(*open, words, &Open::words) > 0;
}

void OpenWords::Note() {
    for (const auto& [words, isOnScreen] : *open) {
        std::vector<std::int64_t> numbers(At::Count);
        numbers[At::Kind] = int(words.kind);
        numbers[At::Face] = words.face;
        numbers[At::Speaker] = words.speaker;
        numbers[At::Number] = words.number;
        numbers[At::TitleLength] = std::ssize(words.title);
        numbers[At::TextLength] = std::ssize(words.text);
        numbers[At::ButtonLength] = std::ssize(words.button);
        OnlyInSaves::Add(keptWords,
                         {platform::Join(words.title, words.text, words.button, words.picture), numbers});
    }
}

void OpenWords::Interrupted() {
    for (Open& one : *open) one.isOnScreen = false;
}

void OpenWords::SayAgain() {
    std::vector<Words> again;
    for (const Open& one : *open)
        if (!one.isOnScreen) again.push_back(one.words);
    std::erase_if(*open, [](const Open& one) { return !one.isOnScreen; });
    for (const OnlyInSaves::Kept& kept : OnlyInSaves::Take(keptWords))
        if (kept.numbers.size() == At::Count) again.push_back(Read(kept));
    for (const Words& words : again) {
        // If nothing else is open or waits to be shown, the first message needn't wait in the queue, because
        // it may have been on the screen when the player left.
        const auto& screens = UIController::instance;
        const bool isFirst = open->empty() && !(screens && screens->IsSomeScreenOpen()) &&
                             !Ui::IsTherePopupOrQueue() && !Tutorial::IsRunning();
        if (std::ranges::find(*open, words, &Open::words) == open->end()) Say(words, isFirst);
    }
}
