// What to do at the places in town. Most evenings end by themselves; on a red carpet the star has to pose.
#include "characters/machine/EPlayerStates.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/play/ThingFinder.h"
#include "services/startup/Loader.h"
#include "tests/whole_game/Habit.h"
#include "tests/whole_game/Touch.h"
#include "ui/hud/HudRules.h"
#include "world/objects/FindThing.h"
#include "world/objects/outside/TMovieSeat.h"

using namespace platform;

namespace {

bool IsOut() {
    const PlayerStateManager* me = HudRules::Player();
    // Orders that are paused until the star is home again don't count.
    return me && !Loader::IsInHouse() && !HudRules::IsSomethingOpen() &&
           std::ranges::none_of(me->actionQueue, [](const auto& order) { return order->isActive; });
}
bool IsThere(std::string_view thing) {
    return IsOut() && ThingFinder::Find(thing);
}

Routine Pose() {
    co_await Touch::Choose("PoseSpot", {"Pose for photos"});
}
Routine GoIn() {
    co_await Touch::Choose("Doors", {"Go to the film", "Go home"});
}

// Looks for a free seat each time, because another guest may have taken the one that was free before.
TMovieSeat* FreeSeat() {
    if (!IsOut() || HudRules::Player()->currentStateEnum == EPlayerStates::PS_Butaca) return nullptr;
    return FindThing<TMovieSeat>(
        [](TMovieSeat& seat) { return !seat.associatedPlayer && Touch::CanClick(seat.GetObject()); });
}
Routine SitDown() {
    co_await Touch::Choose(std::string(FreeSeat()->GetObject().name), {"Sit here"});
}

}  // namespace

Habits Outings() {
    return {{"pose", [] { return IsThere("PoseSpot"); }, Pose, 25},
            {"go in", [] { return IsThere("Doors"); }, GoIn, 15},
            {"sit down", [] { return FreeSeat() != nullptr; }, SitDown, 10}};
}
