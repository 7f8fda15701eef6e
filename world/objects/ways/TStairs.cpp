#include "world/objects/ways/TStairs.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/ComponentType.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/scene/GameHelper.h"
#include "world/objects/HouseRules.h"

COMPONENT_FROM(TStairs, TActionObject, trUp, trDown, lowerFloor, upperFloor)

static constexpr float reach = 1;  // metres from an end of the stairs

void TStairs::Start() {
    TActionObject::Start();
    SetName("stairs");
}

std::vector<MenuData> TStairs::Offer() {
    if (!IsPlayerFree()) return {};
    const Character walker = Game::instance->GetSelectedPlayerStateManager();
    const bool up = walker->currentFloor == lowerFloor;
    dir = up ? 1 : -1;
    const Node& end = up ? trUp : trDown;
    if (!end || !GameHelper::GetNavMeshPositionAnywhereInRadius(end->GetPosition(), reach, world)) return {};
    PlayerStateManager& player = HouseRules::GetPlayer();
    return {(up ? Option("stairs_up", 0) : Option("stairs_down", 1))
                .Unless(player.WhyNot({EOrderActions::OA_WalkTo, player, this, world}))};
}

void TStairs::OnActionClicked(int) {
    NotClickedObject();
    // Show the floor where the star is now; StairsTrigger shows the other one on arrival.
    const Node& end = dir > 0 ? trUp : trDown;
    const bool found =
        end && GameHelper::GetNavMeshPositionAnywhereInRadius(end->GetPosition(), reach, world);
    if (dir > 0)
        Game::instance->SetCurrentFloor(lowerFloor);
    else if (found)
        Game::instance->SetCurrentFloor(upperFloor);
    PlayerStateManager& player = HouseRules::GetPlayer();
    player.EnqueueAction({EOrderActions::OA_WalkTo, player, platform::Ref<TObject>(this), world});
}

static void Arrive(PlayerStateManager& character, int floor) {
    if (character.currentFloor == floor) return;
    character.currentFloor = floor;
    const std::int64_t selected = Engine::Get()->vidstarSelected();
    if (selected < 1 || selected == character.vidstarID) Game::instance->SetCurrentFloor(floor);
}
void TStairs::OnPlayerExitedTriggerUp(Character character) {
    Arrive(*character, upperFloor);
}
void TStairs::OnPlayerExitedTriggerDown(Character character) {
    Arrive(*character, lowerFloor);
}
