/*
 * Plays the game in a coroutine, Live, that the constructor starts and Update drives. Live enters
 * a game from the menu, then goes round: it notes progress, takes a picture or saves if that is
 * wanted, and lets Act do the first habit that is due. The notes leave the name of a wanted
 * picture in newStep_, and Act leaves the name of the running habit in act_, which WatchHabit
 * reads beside it. Fail just logs and sets a flag, so the round goes on until Live tests it at the
 * top of its loop.
 */
#include "tests/whole_game/GoodPlayer.h"

#include "data/tables/Channel.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "platform/core/Time.h"
#include "platform/play/Hands.h"
#include "platform/play/ThingFinder.h"
#include "platform/render/Camera.h"
#include "platform/render/Screen.h"
#include "platform/scene/World.h"
#include "platform/ui/Focus.h"
#include "platform/ui/Interface.h"
#include "platform/ui/Widget.h"
#include "services/saving/SaveThread.h"
#include "services/startup/Loader.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/narrative/Paso.h"
#include "simulation/scene/Game.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/ui/HudShare.h"
#include "tests/whole_game/People.h"
#include "tests/whole_game/Self.h"
#include "tests/whole_game/Touch.h"
#include "tests/whole_game/WayOfLife.h"
#include "tools/scenes/StandInCook.h"
#include "tools/scenes/StandInMusician.h"
#include "ui/framework/UIController.h"
#include "ui/framework/UILoading.h"
#include "ui/hud/HoverFold.h"
#include "ui/hud/HudRules.h"
#include "ui/hud/UIGameBoxMobile.h"

using namespace platform;

namespace {

constexpr float handIsLate = .03f;  // seconds by which it presses keys too late in concerts
constexpr float allowedHud = .2f;   // the part of the picture that the HUD may cover
constexpr int mostAlike = 400;      // how often it may do the same in a row
// Seconds without anything to do: after the first ones the player logs that, after the second ones it fails.
constexpr double notableWait = 90, longestWait = 10 * 60;
constexpr double thinks = .35,     // seconds between two acts
    longestStandstill = 205 * 60,  // seconds without a new step of the story
    longestPause = 4 * 60;         // seconds with a stopped clock

bool IsSceneReady() {
    return Game::instance && Game::instance->loaded && !Game::instance->loading &&
           !(UILoading::Exists() && UILoading::instance().IsShowing());
}

bool IsInMenu() {
    return !Game::instance && !Touch::FirstOf({"Backdrop", "New game"}).empty();
}

// Draws live pictures of people, and mirrors, only in frames that are shown, because this saves time.
void RestCameras() {
    for (Camera* camera : Camera::AllActive()) camera->isOnlyWatched = true;
}

// The completed steps, in the order of the story. Needs an engine, so call it only within a game.
std::vector<Paso> StepsTold() {
    const Narrativa& story = *Engine::Get()->narrativa;
    std::vector<Paso> steps = story.GetSteps();
    std::erase_if(steps, [&](Paso step) { return !story.IsPasoCompleted(step); });
    return steps;
}

std::string Controls() {
    std::string all;
    for (const Control* control : Focus::Controls()) {
        std::string problem;
        // FindSpot is called just for the problem it writes; a control without one is listed by
        // its bare name.
        ThingFinder::FindSpot(control->GetObject(), problem);
        all += Join("\n    ", control->GetObject().name, problem.empty() ? "" : ": ", problem);
    }
    return all;
}

}  // namespace

GoodPlayer::GoodPlayer(ChannelType type, Path shots, double mostHours, std::string watchedHabit)
    : type_(type),
      shots_(std::move(shots)),
      mostSeconds_(mostHours * 3600),
      watchedHabit_(std::move(watchedHabit)) {
    // The order is the priority, because Act stops at the first habit that can act: Breaks go
    // before the rest, Leaving comes last.
    for (Habits more : {Breaks(), Fashion(), Inventions(), Answers(), Stages(), Outings(), VideoSteps(),
                        Lessons(), BodyCare(), StoryGoals(), Career(), Teamwork(), Friendships(), Growth(),
                        Shopping(), Jobs(), NextVideo(), Leaving()})
        habits_.insert(habits_.end(), more.begin(), more.end());
    living_ = routines_.Start(Live());
    if (!watchedHabit_.empty()) routines_.Start(WatchHabit());
}

void GoodPlayer::Update() {
    routines_.Update();
    RestCameras();
}

void GoodPlayer::Fail(std::string why) {
    hasFailed_ = true;
    LogError(why, ". ", Self::Doing(), ". Controls:", Controls());
}

Routine GoodPlayer::Live() {
    co_await NextFrame();  // the first scene opens in this frame
    co_await EnterGame();
    while (!hasFailed_) {
        co_await RealSeconds(thinks);
        if (Time::RealNow() > mostSeconds_) Fail("The time is over");
        // isGameOver_ still holds the answer of the last round with a ready scene. It tells a lost
        // game from a mere return to the menu, which leads to EnterGame.
        if (IsInMenu() && isGameOver_) {
            Lose();
            break;
        }
        if (IsInMenu()) co_await EnterGame();
        if (!IsSceneReady()) continue;
        StandInMusician::Hire(handIsLate);  // in each round, because both leave when another game begins
        StandInCook::Hire(StandInCook::Device::Mouse);
        isGameOver_ = UIController::instance->uiGameOver->IsActive();
        // Goes before NoteHud: at a change of house it reports and clears the HUD's maximum,
        // before the new house is measured.
        NoteProgress();
        NoteHud();
        chronicle_.Update();
        // The exchange empties newStep_ before the wait, so a picture is taken once.
        if (!newStep_.empty()) co_await Shoot(std::exchange(newStep_, ""));
        // Once for each new house, but put off until Self::IsFree allows it.
        if (savedHouse_ != house_ && Self::IsFree()) co_await Save();
        if (IsContent()) break;
        co_await Act();
    }
    ReportHouse();
    co_await Shoot(hasFailed_ ? "failed" : "the_end");
}

bool GoodPlayer::IsContent() const {
    return std::ranges::count(stepsDone_, Engine::Get()->narrativa->GetSteps().back()) && !People::IsAlone();
}

Routine GoodPlayer::EnterGame() {
    while (!IsInMenu()) co_await RealSeconds(.5);
    co_await RealSeconds(1.5);
    co_await Touch::Click("Backdrop");
    while (!Touch::CanClick("New game")) co_await RealSeconds(.5);
    co_await RealSeconds(.5);
    // Continue is named first, so a saved game is preferred to a new one.
    co_await Touch::Click(std::string(Touch::FirstOf({"Continue", "New game"})));
    const std::string_view kind = type_ == ChannelType::Cocina ? "Cooking"
                                  : type_ == ChannelType::Moda ? "Fashion"
                                                               : NameOf(type_);
    std::vector<std::string> choices{Join("Nature/", WayOfLife::Own().nature), Join("Channels/", kind)};
    // Clicks at most one thing in each half second. The choices come before Next and its like,
    // which could leave a page before its choice is made; a continued game may need none of them.
    while (!IsSceneReady()) {
        co_await RealSeconds(.5);
        if (!choices.empty() && Touch::CanClick(choices.front())) {
            co_await Touch::Click(choices.front());
            choices.erase(choices.begin());
        } else if (const auto next = Touch::FirstOf({"Skip", "Yes", "Next", "Go on air"}); !next.empty()) {
            co_await Touch::Click(std::string(next));
        } else if (Interface::Find("Caption")) {  // skip the intro
            co_await Hands::Press("Escape");
        }
    }
    LogInfo("NATURE: ", VidstarDAO::GetPerkName(Self::Star().perks()));
}

// Saves the game, and copies its data to a folder with which a later run can begin in this house: --data DIR.
Routine GoodPlayer::Save() {
    // Set before the first wait, so that a failed save is not begun again for this house.
    savedHouse_ = house_;
    co_await Touch::Click("Pause");
    co_await RealSeconds(.5);
    co_await Touch::Click("Save");
    co_await RealSeconds(.5);
    SaveThread::Finish();  // wait for the disk, because this game runs faster than real time
    co_await RealSeconds(.5);
    const Path folder = shots_ / Join("house_", house_ + 1);
    if (!Files::Remove(folder) || !Files::MakeFolder(folder)) co_return Fail(Files::Problem());
    std::error_code problem;
    for (const auto& entry : std::filesystem::recursive_directory_iterator(Files::Data(), problem)) {
        const Path copy = folder / std::filesystem::relative(entry.path(), Files::Data());
        if (entry.path().string().starts_with(Files::Cache().string())) continue;
        std::filesystem::copy(entry, copy, problem);
        // Keep the times of the files, because "Continue" opens the newest save.
        if (entry.is_regular_file()) std::filesystem::last_write_time(copy, entry.last_write_time(), problem);
    }
    if (problem) Fail(Join("Can't copy the save: ", problem.message()));
}

Routine GoodPlayer::Act() {
    for (Habit& habit : habits_) {
        if (Time::RealNow() < habit.restsUntil) continue;
        if (!habit.isDue()) {
            habit.dueSince = -1;
            continue;
        }
        if (habit.dueSince < 0) habit.dueSince = Time::RealNow();
        // With a patience of 5, a habit due since second 100 acts from 105 on; until then later
        // habits may go first.
        if (Time::RealNow() < habit.dueSince + habit.patience) continue;
        ++acts_[habit.name];
        // The first act of a row counts 0, so the limit of 400 is passed at the 402nd.
        sameActs_ = habit.name == lastAct_ ? sameActs_ + 1 : 0;
        lastAct_ = habit.name;
        if (sameActs_ == 0)
            LogInfo(Fixed(Engine::Get()->current_day, 2), " ", habit.name, "   (", Self::Doing(), ")");
        if (sameActs_ > mostAlike) Fail(Join("\"", habit.name, "\" leads nowhere"));
        act_ = habit.name;
        // The wait holds a reference into habits_, so nothing may add or remove habits meanwhile.
        co_await habit.act();
        act_ = {};
        // Both count from the end of the act, so a long act is not taken for waiting.
        lastActed_ = notedWait_ = Time::RealNow();
        habit.restsUntil = Time::RealNow() + habit.rest;
        habit.dueSince = -1;
        co_return;
    }
    co_await NoteWait();
}

// Logs that nothing can be done now, and fails after ten minutes of that.
Routine GoodPlayer::NoteWait() {
    if (Time::RealNow() < notedWait_ + notableWait) co_return;
    notedWait_ = Time::RealNow();
    const std::string day = Fixed(Engine::Get()->current_day, 2);
    LogInfo(day, " waits   (", Self::Doing(), ")");
    co_await Shoot(Join("waits_", day));
    // Reached just once per noted wait, about every 90 seconds, so ten minutes are noticed at
    // about 630 seconds.
    if (Time::RealNow() > lastActed_ + longestWait) Fail("Nothing can be done");
}

void GoodPlayer::NoteProgress() {
    const std::vector<Paso> steps = StepsTold();
    // Fewer steps mean an earlier state of the story. An override of GoBack that plays on needs
    // ForgetProgress, or this happens again in the next round.
    if (steps.size() < stepsDone_.size()) return GoBack();
    if (steps.size() > stepsDone_.size()) {
        const auto isNew = [&](Paso step) { return !std::ranges::count(stepsDone_, step); };
        // If several steps were completed since the last round, the first new one in the story's
        // order gives the name, after the number of completed steps in at least two digits.
        newStep_ = Join(steps.size() < 10 ? "0" : "", steps.size(), "_",
                        NameOf(*std::ranges::find_if(steps, isNew)));
        stepsDone_ = steps;
        lastProgress_ = Time::RealNow();
        LogInfo("STEP ", newStep_, " after ", Fixed(Time::RealNow() / 60, 1), " minutes, day ",
                Fixed(Engine::Get()->current_day, 1));
    }
    // The scene is tested first, so the flag is set at the wedding and gives one picture.
    if (Loader::ActualScene == Escenario::Boda && !std::exchange(hasSeenWedding_, true)) newStep_ = "wedding";
    if (const int house = Engine::Get()->current_house; house != house_) {
        if (house_ >= 0) ReportHouse();
        house_ = house;
        houseBegan_ = Time::RealNow();
    }
    if (Time::RealNow() > lastProgress_ + longestStandstill) Fail("The story stands still");
    if (const float day = Engine::Get()->current_day; day != day_) {
        day_ = day;
        dayChanged_ = Time::RealNow();
    }
    if (Time::RealNow() > dayChanged_ + longestPause) Fail("The clock stands still");
}

// Notes how much of the picture the HUD covers, except while a list or the phone is open.
void GoodPlayer::NoteHud() {
    const auto isOpen = [](const HoverFold* fold) { return fold->IsOpen(); };
    const auto isUp = [](const UIGameBoxMobile* phone) { return phone->place->alpha > 0; };
    if (!Loader::IsInHouse() || HudRules::IsSomethingOpen() ||
        std::ranges::any_of(World::Get().FindComponents<HoverFold>(), isOpen) ||
        std::ranges::any_of(World::Get().FindComponents<UIGameBoxMobile>(), isUp))
        return;
    const float share = HudShare();
    // A picture is wanted for a new maximum above a fifth; a share of .25 in house 0 becomes
    // hud_1_250.
    if (share > mostHud_ && share > allowedHud) newStep_ = Join("hud_", house_ + 1, "_", int(share * 1000));
    mostHud_ = std::max(mostHud_, share);
}

void GoodPlayer::ForgetProgress() {
    stepsDone_ = StepsTold();
    // Restarts both limits, for the story and for the clock, which would otherwise count time from
    // before the jump.
    lastProgress_ = dayChanged_ = Time::RealNow();
    sameActs_ = 0;
}

void GoodPlayer::ReportHouse() {
    // Live calls this at its end too, when there may be no engine.
    if (!Engine::Get()) return;
    std::string acts;
    for (const auto& [name, times] : acts_) acts += Join(", ", name, " ", times);
    acts_.clear();
    // Also clears the HUD's maximum for the next house while printing it as a percentage: .25
    // becomes 25.0.
    LogInfo("HOUSE ", house_ + 1, ": ", Fixed((Time::RealNow() - houseBegan_) / 3600, 2), " hours, level ",
            Engine::Get()->vidstar->GetLevel(), ", ", ChannelDAO::getChannel()->Subscribers, " subs, $",
            int(Engine::Get()->Money()), "; the HUD covered at most ",
            Fixed(100 * std::exchange(mostHud_, 0), 1), " %");
    LogInfo("Acts", acts);
}

Routine GoodPlayer::Shoot(std::string name) {
    wantsPicture_ = true;
    co_await NextFrame();
    wantsPicture_ = false;
    if (!Files::MakeFolder(shots_) || !Screen::SaveShot(shots_ / (name + ".png"))) Fail(Files::Problem());
}

Routine GoodPlayer::WatchHabit() {
    // Runs without end, but IsDone asks about Live alone. The number goes on across acts, so a
    // later act does not replace the pictures of an earlier one.
    for (int pictures = 0;; co_await RealSeconds(1))
        if (act_ == watchedHabit_) co_await Shoot(Join(watchedHabit_, " ", ++pictures));
}
