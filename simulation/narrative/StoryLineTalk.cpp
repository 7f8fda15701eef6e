// Lets people say the texts of a story line, one popup after the other.
#include <algorithm>

#include "data/tables/Player_dataQueries.h"
#include "platform/core/Text.h"
#include "services/interface/OpenWords.h"
#include "services/interface/PostTutorial.h"
#include "services/interface/Tutorial.h"
#include "services/texts/LocaleManager.h"
#include "services/texts/ShortNumber.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/narrative/Paso.h"
#include "simulation/narrative/StoryLine.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"

using platform::Ref;

// ---- Lines

std::string StoryLine::Text(Key key, Labels labels) const {
    const std::string& player = parent.GetVidstarName();
    labels.insert(labels.end(), {{"name", player},
                                 {"player_name", player},
                                 {"friend_name", Narrativa::GetVidstarController()->name()}});
    return LocaleManager::getLiteral(key, labels);
}

StoryLine::Line StoryLine::Somebody(Ref<VidstarController> speaker, std::string title, Key text,
                                    Labels labels) const {
    return {speaker, title.empty() ? speaker->name() : std::move(title), Text(text, std::move(labels))};
}

StoryLine::Line StoryLine::Friend(Key title, Key text, Labels labels) const {
    return Somebody(Narrativa::GetVidstarController(), title.empty() ? "" : Text(title, {}), text,
                    std::move(labels));
}

StoryLine::Lines StoryLine::Friend(Key title, const std::vector<Key>& texts, const Labels& labels) const {
    Lines lines;
    for (const Key text : texts) lines.push_back(Friend(title, text, labels));
    return lines;
}

StoryLine::Line StoryLine::FutureSelf(Key text, Labels labels) const {
    return {nullptr, "", Text(text, std::move(labels))};
}

std::int64_t StoryLine::FriendId() {
    return Narrativa::GetVidstarController()->GetID();
}

std::string StoryLine::NameOfRunnerUp() const {
    const Ref<VidstarController> second = VidstarDAO::GetRunnerUp();
    return second ? second->name() : "Quorel";
}

StoryLine::Labels StoryLine::SubscribersToMove() {
    return {{"amount", ShortNumber(double(Engine::Get()->narrativa->RequisiteSubs_EndCasa2()))}};
}

// ---- Saying the lines

// The call does nothing if the scene has changed meanwhile, because a new scene has a new story line.
StoryLine::Callback StoryLine::Guarded(Callback call) {
    return [me = Ref(this), call = std::move(call)] {
        if (me && Engine::Get()) call();
    };
}

static OpenWords::Words WordsOf(const VidstarController* speaker, std::string title, std::string text) {
    const std::int64_t older = speaker ? 0 : OpenWords::IdOf(Narrativa::GetOldMeController().Get());
    return {.title = std::move(title),
            .text = std::move(text),
            .face = OpenWords::IdOf(speaker),
            .speaker = older};
}

void StoryLine::KeepUntilRead(const Lines& lines) {
    for (const Line& line : lines) OpenWords::Keep(WordsOf(line.speaker.Get(), line.title, line.text));
}

void StoryLine::Say(Lines lines, Callback then) {
    if (!then) KeepUntilRead(lines);
    const bool wasSilent = toSay_.empty();
    for (Line& line : lines) toSay_.push_back({std::move(line), {}});
    toSay_.back().then = std::move(then);
    if (wasSilent) SayNext(false);
}

void StoryLine::SayNext(bool goesOn) {
    const Callback closed = Guarded([this] {
        const auto [said, then] = std::move(toSay_.front());
        toSay_.pop_front();
        OpenWords::WereRead(WordsOf(said.speaker.Get(), said.title, said.text));
        // If this line has a `then`, the next line begins another speech, which waits in the queue
        // like any other popup.
        if (!toSay_.empty()) SayNext(!then);
        if (!then) return;
        then();
        CheckAll({});
    });
    const Line& line = toSay_.front().line;
    line.speaker ? parent.ShowPopupNPCHomo(*line.speaker, line.title, line.text, goesOn, closed)
                 : parent.ShowPopupRival(line.title, line.text, goesOn, closed);
}

void StoryLine::SayAndPointAtDoor(Lines lines) {
    KeepUntilRead(lines);
    Say(std::move(lines), [this] { parent.ShowDoorHighlight(); });
}

void StoryLine::Finish(Paso paso, Lines lines, PostTutorial lesson) {
    Begin(paso);
    Say(std::move(lines), [=, this] {
        Complete(paso);
        if (lesson != PostTutorial::None) Tutorial::StartPostTutorial(lesson);
    });
}

// ---- Visits

void StoryLine::Visit(Callback spokenTo) {
    parent.StartFriendComeHome(Guarded(std::move(spokenTo)));
}

void StoryLine::SayAndLeave(Lines lines, Callback then) {
    Say(std::move(lines), [this, then = std::move(then)] {
        parent.EndVisit();
        if (then) then();
    });
}

void StoryLine::Visit(Lines lines, Callback then) {
    Visit([=, this] { SayAndLeave(lines, then); });
}

// ---- Visits about steps that are done already

static std::string UnheardName(Paso paso) {
    return platform::Join("unheard_", platform::NameOf(paso));
}

bool StoryLine::IsUnheard(Paso paso) {
    return DAO::SavedNumber(UnheardName(paso)) == 1;
}

void StoryLine::CompleteUnheard(Paso paso, bool wentWell) {
    DAO::SaveNumber(UnheardName(paso), 1);
    Complete(paso, wentWell);
    underWay_.insert(paso);
}

StoryLine::Callback StoryLine::Heard(Paso paso) {
    return [=, this] {
        DAO::SaveNumber(UnheardName(paso), 0);
        underWay_.erase(paso);
        parent.UpdateObjetivos(true);
    };
}

void StoryLine::CompleteAndVisit(Paso paso) {
    CompleteUnheard(paso);
    Visit(WordsAfter(paso), Heard(paso));
}

void StoryLine::CompleteAndSay(Paso paso, bool wentWell) {
    CompleteUnheard(paso, wentWell);
    SayAndLeave(WordsAfter(paso), Heard(paso));
}

// Whether the words about this step still make sense: only until the goal that they are about is reached.
bool StoryLine::DoWordsFit(Paso paso) const {
    const auto isAbout = [&](const Goal& goal) { return goal.from <= paso && paso < goal.until; };
    const auto isAhead = [&](const Goal& goal) { return isAbout(goal) && !IsDone(goal.until); };
    return std::ranges::none_of(script_.goals, isAbout) || std::ranges::any_of(script_.goals, isAhead);
}

void StoryLine::SendUnheardAgain() {
    if (!CanTell()) return;
    for (const auto& [paso, number] : numbers_) {
        if (!IsDone(paso) || underWay_.contains(paso) || !IsUnheard(paso)) continue;
        if (!DoWordsFit(paso)) {
            Heard(paso)();
            continue;
        }
        underWay_.insert(paso);
        paso == Paso::Casa4_PresentacionFin ? TakeRevenge() : Visit(WordsAfter(paso), Heard(paso));
    }
}
