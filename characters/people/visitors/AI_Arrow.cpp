#include "characters/people/visitors/AI_Arrow.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/ComponentType.h"
#include "world/objects/FindThing.h"
#include "world/objects/ways/TWindow.h"

using enum EPlayerStates;
using enum EPlayerActions;

COMPONENT_FROM(AI_Arrow, AI_Base)

AI_Arrow::AI_Arrow() : ComputerVisitor({PS_ArrowShot, PA_ShotArrow, PS_ArrowIn, PS_ArrowOut}) {}

void AI_Arrow::GoAway() {
    const platform::Ref<PlayerStateManager> player = GetPlayer();
    if (player && player->currentStateEnum != PS_Idle) player->ChangeState(PS_Idle);
    if (manager->currentAction != PA_ExitArrow) Order(PS_ArrowOut, PA_ExitArrow, FindThing<TWindow>());
}
