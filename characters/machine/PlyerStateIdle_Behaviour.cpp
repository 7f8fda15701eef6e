#include "characters/machine/PlyerStateIdle_Behaviour.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/ComponentType.h"

COMPONENT(PlyerStateIdle_Behaviour)

void PlyerStateIdle_Behaviour::OnStateEnter(platform::Animator& animator, const platform::Animator::State&,
                                            int) {
    if (!psm) psm = animator.GetObject().FindComponentAbove<PlayerStateManager>();
    if (psm) psm->OnAnimatorIdleEnter();
}
