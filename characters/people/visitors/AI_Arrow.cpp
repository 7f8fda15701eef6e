#include "characters/people/visitors/AI_Arrow.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/ComponentType.h"
#include "world/objects/FindThing.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/ways/TWindow.h"

using namespace platform;
using enum EPlayerStates;

COMPONENT_FROM(AI_Arrow, AI_Base)

void AI_Arrow::Init() {
    AI_Base::Init();
    StartRoutine(cUpdate(*this));
}

void AI_Arrow::SetObj(TComputer* computer) {
    obj = computer;
}

Routine AI_Arrow::cUpdate(Ref<AI_Arrow> self) {
    for (bool isOnTheWay = false; self; co_await NextFrame()) {
        if (self->IsGameStill()) continue;
        PlayerStateManager& archer = *self->manager;
        const bool isIdle =
            archer.currentStateEnum == PS_Idle && archer.currentAction == EPlayerActions::PA_None;
        if (archer.currentStateEnum == PS_ArrowIn || archer.currentStateEnum == PS_ArrowOut) continue;
        if (isIdle && (!self->obj || archer.previousStateEnum == PS_ArrowShot)) self->end = true;
        if (self->end) {
            const Ref<PlayerStateManager> player = self->GetPlayer();
            if (player && player->currentStateEnum != PS_Idle) player->ChangeState(PS_Idle);
            if (archer.currentAction != EPlayerActions::PA_ExitArrow)
                self->Order(PS_ArrowOut, EPlayerActions::PA_ExitArrow, FindThing<TWindow>());
            self->WalkThroughOthers();
        } else if (!isOnTheWay || isIdle) {  // an order can get lost
            isOnTheWay = true;
            self->Order(PS_ArrowShot, EPlayerActions::PA_ShotArrow, self->obj.Get());
            archer.currentObject = self->obj;
            archer.targetPlayer = archer;
            self->WalkThroughOthers();
        }
    }
}
