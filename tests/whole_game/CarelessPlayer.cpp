#include "tests/whole_game/CarelessPlayer.h"

#include <array>

#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "platform/core/Time.h"
#include "platform/play/Hands.h"
#include "platform/ui/Control.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "tests/whole_game/Self.h"
#include "tests/whole_game/Shopping.h"
#include "tests/whole_game/Touch.h"
#include "ui/hud/HudRules.h"
#include "ui/hud/menus/UISpawner.h"
#include "world/objects/FindThing.h"

using namespace platform;

namespace {

// Says if the control isn't part of the game itself, such as "Quit" or the options. Random clicks avoid it.
bool IsNoMove(const Control& control) {
    constexpr std::array names{"Options", "Quit", "Exit", "Delete", "Achievements"};
    return std::ranges::count(names, control.GetObject().name) > 0;
}

// Buttons that may do harm. Half of the clicks prefer them, because random clicks would seldom find them.
constexpr std::initializer_list<std::string_view> temptations{
    "Fire", "Sell", "SellButton", "Leave the network", "Discard", "ThrowAway", "Yes", "QuestionYes"};

}  // namespace

CarelessPlayer::CarelessPlayer(ChannelType type, Path shots, double carelessHours, double mostHours,
                               std::uint64_t seed)
    : GoodPlayer(type, std::move(shots), mostHours, ""),
      chance_(seed),
      carelessSeconds_(carelessHours * 3600) {}

void CarelessPlayer::Update() {
    if (isCareless_) silence_.Listen();
    GoodPlayer::Update();
}

// Mixes blunders with sensible acts, so that the player makes videos, too.
Routine CarelessPlayer::Act() {
    return isCareless_ && Happens(.4f) ? Blunder() : GoodPlayer::Act();
}

Routine CarelessPlayer::Blunder() {
    if (HudRules::IsSomethingOpen() || UISpawner::IsMenuOpen()) return PressAnything();
    if (Happens(.01f)) return LeaveAndComeBack();
    if (Happens(.02f) && Self::IsFree()) return SpendAll();
    if (Happens(.01f)) return FireSomebody();
    if (Happens(.01f)) return DoNothing();
    return Happens(.5f) ? TouchAnything() : PressAnything();
}

Routine CarelessPlayer::PressAnything() {
    constexpr std::array keys{"Escape", "Escape", "Return", "Tab", "Space", "Pad.A", "Pad.B", "Pad.Start"};
    if (Happens(.2f)) {
        const std::string key = keys[chance_.Index(keys.size())];
        LogInfo("PRESS ", key);
        co_await Hands::Press(key);
        co_return;
    }
    std::vector<Control*> controls = Touch::Usable<Control>();
    std::erase_if(controls, [](const Control* one) { return IsNoMove(*one); });
    if (controls.empty()) co_return;
    const std::string_view temptation = Happens(.5f) ? Touch::FirstOf(temptations) : "";
    const Control* control = controls[chance_.Index(controls.size())];
    const std::string name(temptation.empty() ? control->GetObject().Path() : temptation);
    LogInfo("CLICK ", name, "   ", temptation.empty() ? control->ShownText() : "");
    silence_.NotePress(name);
    if (temptation.empty())
        co_await Touch::Click(&control->GetObject());
    else
        co_await Touch::Click(name);
    co_await NameIfDumb(name);
}

Routine CarelessPlayer::NameIfDumb(std::string control) {
    constexpr double patience = 2;  // seconds
    for (const double end = Time::RealNow() + patience; Time::RealNow() < end;) {
        co_await RealSeconds(.2);
        if (silence_.IsBroken()) co_return;
    }
    LogInfo("DUMB ", control, "   (", NameOf(Loader::ActualScene), ")");
    if (const auto [name, isNew] = dumb_.insert(control); isNew) co_await Shoot(Join("dumb_", dumb_.size()));
}

Routine CarelessPlayer::TouchAnything() {
    std::vector<TObject*> things =
        FindThings<TObject>([](const TObject& thing) { return Touch::CanClick(thing.GetObject()); });
    if (things.empty()) co_return;
    const SceneObject& thing = things[chance_.Index(things.size())]->GetObject();
    const std::string name = thing.name;
    LogInfo("TOUCH ", name);
    silence_.NotePress(name);
    co_await Touch::Click(&thing);
    co_await NameIfDumb(name);
    co_await RealSeconds(.8);
    if (UISpawner::IsMenuOpen()) co_await PressAnything();
}

Routine CarelessPlayer::LeaveAndComeBack() {
    const bool saves = Happens(.5f);
    LogInfo(saves ? "SAVE AND LEAVE" : "LEAVE");
    co_await Touch::ClickInTurn({"Pause", "Exit", saves ? "SaveFirst" : "JustLeave"});
}

Routine CarelessPlayer::SpendAll() {
    constexpr std::array shops{"Gizmo Goose",  "Pixel Barn",  "Twang Town", "Clang!",
                               "Bobbin House", "Sock Drawer", "Pad Palace"};
    LogInfo("SPEND ALL");
    return Buy(shops[chance_.Index(shops.size())], Engine::Get()->Money());
}

Routine CarelessPlayer::FireSomebody() {
    LogInfo("FIRE SOMEBODY");
    return Touch::ClickInTurn({"Who", "Teammate", "SeeContract", "Fire", "QuestionYes"});
}

// Lets time pass, so that the player can miss events, exams and requests.
Routine CarelessPlayer::DoNothing() {
    LogInfo("DO NOTHING");
    co_await Touch::ClickInTurn({"Fast"});
    co_await RealSeconds(60);
    co_await Touch::ClickInTurn({"Play"});
}

// ---- Progress, and the end of the game

void CarelessPlayer::NoteProgress() {
    if (isCareless_) {
        ForgetProgress();
        if (Time::RealNow() < carelessSeconds_) return;
        isCareless_ = false;
        LogInfo("SENSIBLE from day ", int(Engine::Get()->current_day), " on, after ", StepsDone(), " steps. ",
                Self::Doing());
    }
    GoodPlayer::NoteProgress();
}

// A careless player may lose the game by its rules, so this is no fault.
void CarelessPlayer::Lose() {
    LogInfo("LOST after ", StepsDone(), " steps");
}
void CarelessPlayer::GoBack() {
    ForgetProgress();
    LogInfo("GAME OVER; it goes on after ", StepsDone(), " steps");
}
