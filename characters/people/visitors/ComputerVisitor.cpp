#include "characters/people/visitors/ComputerVisitor.h"

#include "characters/machine/PlayerStateManager.h"
#include "world/objects/computer/TComputer.h"

using namespace platform;

void ComputerVisitor::Init() {
    AI_Base::Init();
    StartRoutine(cUpdate(*this));
}

void ComputerVisitor::SetObj(TComputer* computer) {
    obj = computer;
}

Routine ComputerVisitor::cUpdate(Ref<ComputerVisitor> self) {
    for (bool isOnTheWay = false; self; co_await NextFrame()) {
        if (self->IsGameStill()) continue;
        const Errand& errand = self->errand_;
        PlayerStateManager& body = *self->manager;
        const EPlayerStates state = body.currentStateEnum;
        if (state == errand.coming || state == errand.going) continue;
        const bool isIdle = self->IsIdle();
        if (isIdle && (!self->obj || body.previousStateEnum == errand.work)) self->end = true;
        if (self->end) {
            self->GoAway();
        } else if (!isOnTheWay || isIdle) {  // again if the order got lost
            isOnTheWay = true;
            self->Order(errand.work, errand.action, self->obj.Get());
            body.currentObject = self->obj;
            body.targetPlayer = body;
        }
    }
}
