#include "characters/states/visits/PlayerArrowInState.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "world/objects/FindThing.h"
#include "world/objects/ways/TWindow.h"

STATE(PlayerArrowInState, PS_ArrowIn)

PlayerArrowInState::PlayerArrowInState(PlayerStateManager& manager)
    : BaseArrowState(manager, {"in", "anim_arrow_in"}) {}

void PlayerArrowInState::OnUpdate() {
    const TWindow* window = FindThing<TWindow>();
    if (window && window->trEndInner) PullTo(*window->trEndInner, 10, 0);
    if (IsDone()) manager.ChangeState(EPlayerStates::PS_Idle);
}
