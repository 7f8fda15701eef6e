#include "characters/states/visits/PlayerArrowInState.h"

#include "characters/machine/CharacterMoveTo.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "platform/animation/Animator.h"
#include "world/objects/FindThing.h"
#include "world/objects/ways/TWindow.h"

STATE(PlayerArrowInState, PS_ArrowIn)

void PlayerArrowInState::OnEnterState() {
    BasePlayerState::OnEnterState();
    didEnter_ = false;
    if (manager.chrMoveto) manager.chrMoveto->Disable();
    manager.AnimatorSetTrigger("in");
}

void PlayerArrowInState::OnUpdate() {
    BasePlayerState::OnUpdate();
    const TWindow* window = FindThing<TWindow>();
    if (window && window->trEndInner) PullTo(*window->trEndInner, 10, 0);
    didEnter_ = didEnter_ || manager.root_animator_player()->IsIn("anim_arrow_in");
    if (didEnter_ && IsBodyAtRest("idle")) manager.ChangeState(EPlayerStates::PS_Idle);
}
void PlayerArrowInState::OnExitState() {}
