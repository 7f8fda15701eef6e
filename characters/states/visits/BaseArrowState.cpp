#include "characters/states/visits/BaseArrowState.h"

#include "characters/machine/CharacterMoveTo.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/animation/Animator.h"

void BaseArrowState::OnEnterState() {
    hasBegun_ = false;
    if (manager.chrMoveto) manager.chrMoveto->Disable();
    manager.AnimatorSetTrigger(movement_.trigger);
}

bool BaseArrowState::HasBegun() {
    hasBegun_ = hasBegun_ || manager.root_animator_player()->IsIn(movement_.state);
    return hasBegun_;
}
