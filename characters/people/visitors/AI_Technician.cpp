#include "characters/people/visitors/AI_Technician.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/ComponentType.h"
#include "world/objects/computer/TComputer.h"

using namespace platform;
using enum EPlayerStates;

COMPONENT_FROM(AI_Technician, AI_Base)

void AI_Technician::Init() {
    AI_Base::Init();
    StartRoutine(cUpdate(*this));
}

void AI_Technician::SetObj(TComputer* computer) {
    obj = computer;
}

Routine AI_Technician::cUpdate(Ref<AI_Technician> self) {
    for (bool isOnTheWay = false; self; co_await NextFrame()) {
        if (self->IsGameStill()) continue;
        PlayerStateManager& body = *self->manager;
        const bool isIdle = body.currentStateEnum == PS_Idle && body.currentAction == EPlayerActions::PA_None;
        if (body.currentStateEnum == PS_ExitHouse || body.currentStateEnum == PS_EnterHouse) continue;
        if (isIdle && (!self->obj || body.previousStateEnum == PS_Repair)) self->end = true;
        if (self->end) {
            self->Leave();
            self->WalkThroughOthers();
        } else if (!isOnTheWay || isIdle) {  // an order can get lost
            isOnTheWay = true;
            self->Order(PS_Repair, EPlayerActions::PA_Repair, self->obj.Get());
            body.currentObject = self->obj;
            body.targetPlayer = body;
            self->WalkThroughOthers();
        }
    }
}
