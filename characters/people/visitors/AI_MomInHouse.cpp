#include "characters/people/visitors/AI_MomInHouse.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/animation/Animator.h"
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
    StartRoutine(cUpdate(*this));
}

Routine AI_MomInHouse::cUpdate(Ref<AI_MomInHouse> self) {
    while (self) {
        if (!self->IsGameStill()) co_await cStep(self);
        co_await NextFrame();
    }
}

Routine AI_MomInHouse::cStep(Ref<AI_MomInHouse> self) {
    if (self->end) {
        self->Leave();
        co_return;
    }
    PlayerStateManager& mom = *self->manager;
    self->time -= Engine::Get()->delta_time;
    if (mom.currentStateEnum == EPlayerStates::PS_Clean) {
        const Animator& body = *mom.root_animator_player();
        if (body.GetState().IsTagged("idle") && !body.IsInTransition())
            mom.currentAction = EPlayerActions::PA_None;
    } else if (mom.currentStateEnum == EPlayerStates::PS_Idle &&
               mom.currentAction != EPlayerActions::PA_Clean) {
        self->GoClean();
    }
    self->end = self->time <= 0;
}

void AI_MomInHouse::GoClean() {
    std::vector<TObject*> places;
    FindThing<TCleanable>([&](TCleanable& one) {
        if (lastcleaned != &one) places.push_back(&one);
        return false;
    });
    if (places.empty()) return;
    lastcleaned = places[Random::Shared().Index(places.size())];
    Order(EPlayerStates::PS_Clean, EPlayerActions::PA_Clean, lastcleaned.Get());
}
