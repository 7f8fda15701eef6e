#include "characters/people/visitors/AI_MomInHouse.h"

#include "characters/machine/BasePlayerState.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Random.h"
#include "platform/scene/ComponentType.h"
#include "simulation/engine/Engine.h"
#include "world/objects/FindThing.h"
#include "world/objects/furniture/TCleanable.h"

using namespace platform;

COMPONENT_FROM(AI_MomInHouse, AI_Base)

void AI_MomInHouse::Init() {
    AI_Base::Init();
    end = false;
    time = Random::Shared().Range(.1f, .2f);
}

void AI_MomInHouse::Update() {
    if (IsGameStill() || manager->currentStateEnum == EPlayerStates::PS_EnterHouse) return;
    if (end) return Leave();
    time -= Engine::Get()->delta_time;
    if (manager->currentStateEnum == EPlayerStates::PS_Clean) {
        const bool rests = manager->currentState->IsBodyAtRest("idle");
        // If the cleaning movement has begun and is over, mom is done here.
        if (std::exchange(hasBegun_, hasBegun_ || !rests) && rests) manager->EndAction();
    } else if (IsIdle()) {
        end = time <= 0;
        if (!end) GoClean();
    }
}

void AI_MomInHouse::GoClean() {
    const auto places = FindThings<TCleanable>([this](TCleanable& one) { return lastcleaned != &one; });
    if (places.empty()) return;
    hasBegun_ = false;
    lastcleaned = places[Random::Shared().Index(places.size())];
    Order(EPlayerStates::PS_Clean, EPlayerActions::PA_Clean, lastcleaned.Get());
}
