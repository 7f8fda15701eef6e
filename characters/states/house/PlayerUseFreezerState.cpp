#include "characters/states/house/PlayerUseFreezerState.h"

#include <algorithm>

#include "characters/machine/NoScreenComes.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "characters/machine/TurningFeet.h"
#include "characters/people/visitors/AI_HouseGuest.h"
#include "data/tables/Food_data.h"
#include "platform/core/Random.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/FoodDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/TObject.h"

using namespace platform;

STATE(PlayerUseFreezerState, PS_UseFreezer)

namespace {

constexpr float full = 99.99f;

// Returns the next part of a reward: `step`, or the rest if that is less. A negative reward isn't divided.
float NextPart(float& given, float total, float step) {
    const float part = total < 0 || given + step > total ? total - given : step;
    given += part;
    return part;
}

}  // namespace

void PlayerUseFreezerState::OnEnterState() {
    BaseHouseState::OnEnterState();
    isEating = closesDoor_ = false;
    hasAsked_ = true;
    waitsForOthers_ = tObject && tObject->isBeingUsed;
    if (!waitsForOthers_) Open();
}

void PlayerUseFreezerState::Open() {
    if (tObject) tObject->isBeingUsed = true;
    const PlayerStateManager::Order order = manager.currentOrderQueue;
    if (order && order->foodToEat) {
        manager.foodToEat = order->foodToEat;
        manager.autoEat = true;
    }
    manager.AnimatorSetBool("freezerBig", false);
    manager.AnimatorResetTrigger("freezer_out");  // left over from the last use of the fridge
    Tutorial::CancelPostTutorial(PostTutorial::ComerNevera);
    if (dynamic_cast<AI_HouseGuest*>(manager.currentAI.Get())) {  // guests bring their own food
        totalHungerReward = 100;
        totalEnergyReward = 0;
        StartIncrement();
        manager.AnimatorSetTrigger("freezer_in");
    } else if (!manager.isFriend) {
        ChooseFood();
    }
}

void PlayerUseFreezerState::ChooseFood() {
    if (!manager.autoEat) {
        hasAsked_ = !Ui::IsScreenActive(EPopup::Mobile);  // wait until the phone is closed
        if (hasAsked_) Ui::ShowScreen(EPopup::Food);
        return;
    }
    if (!manager.foodToEat) {
        FoodDAO::Foods foods = FoodDAO::GetEndlessFoods();
        std::erase_if(foods, [](const DAO::Food_data* food) { return food->Hunger_reward <= 0; });
        if (foods.empty()) return manager.CancelCurrentAction();
        manager.foodToEat = foods[Random::Shared().Index(foods.size())];
    }
    Engine::Get()->EatFood(manager.foodToEat, nullptr, false, -1);
}

void PlayerUseFreezerState::StartIncrement() {
    current = currentEnergy = 0;
    isEating = true;
    hungerPerSecond = totalHungerReward / TIME_EATING;
    energyPerSecond = totalEnergyReward / TIME_EATING;
}

void PlayerUseFreezerState::EatUp() {
    if (isEating) Bite(TIME_EATING);
}

void PlayerUseFreezerState::OnUpdate() {
    if (waitsForOthers_) {
        if (!GoesOn(EPlayerActions::PA_UseFreezer) || tObject->isBeingUsed) return;
        waitsForOthers_ = false;
        Open();
    }
    if (const SceneObject* spot = GetSpot()) PullTo(*spot, 5, 20);
    if (manager.currentAction != EPlayerActions::PA_UseFreezer && !IsDoorClosed()) return;
    if (!GoesOn(EPlayerActions::PA_UseFreezer)) return;
    if (isEating)
        Bite(UnhurriedSeconds(manager));
    else if (!hasAsked_)
        ChooseFood();
    else if (!manager.isFriend && NoScreenComes())
        manager.EndAction();
}

// Makes the person close the fridge, and returns true once they stand again.
bool PlayerUseFreezerState::IsDoorClosed() {
    // "idle" ends a meal, and also the last step of somebody who hasn't opened the fridge.
    if (!std::exchange(closesDoor_, true)) manager.AnimatorSetTrigger("idle");
    return IsOnFoot();
}

void PlayerUseFreezerState::Bite(float seconds) {
    VidstarController* eater = manager.vidstar.Get();
    if (!eater) return manager.CancelCurrentAction();
    eater->Eat(NextPart(current, totalHungerReward, hungerPerSecond * seconds));
    eater->Sleep(NextPart(currentEnergy, totalEnergyReward, energyPerSecond * seconds));
    const bool isFed = current >= totalHungerReward || eater->hunger() >= full;
    const bool isAwake = currentEnergy >= totalEnergyReward || eater->energy() >= full;
    if (!isFed || !isAwake) return;
    manager.EndAction();
    isEating = false;
}

void PlayerUseFreezerState::OnExitState() {
    BaseHouseState::OnExitState();
    if (tObject && !waitsForOthers_) tObject->isBeingUsed = false;
    isEating = manager.autoEat = false;
    manager.foodToEat = nullptr;
    manager.EndAction(EPlayerActions::PA_UseFreezer);
    manager.AnimatorResetTrigger("freezer_in");
    manager.AnimatorSetTrigger("freezer_out");
}
