// What one does in the places outside. Most evenings end by themselves; on a red carpet one has to pose
// first.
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
    // What waits at home doesn't keep anybody from going in.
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
    co_await Touch::Choose("Doors", {"Enter the cinema", "Go home"});
}

// Somebody may be faster; then it is another one.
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
