#include "characters/content/cooking/PlayerCreateRecetaAuto.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "services/interface/Bubble.h"
#include "simulation/vidstar/VidstarAction.h"

STATE(PlayerCreateRecetaAuto, PS_CreateRecetaAuto)

PlayerCreateRecetaAuto::PlayerCreateRecetaAuto(PlayerStateManager& manager)
    : BaseWritingState(manager, EPlayerActions::PA_CreateRecetaAuto, VidstarAction::CreateRecetaAuto) {}

void PlayerCreateRecetaAuto::OnExitState() {
    BaseWritingState::OnExitState();
    if (manager.uiBubble) manager.uiBubble->CompleteHide();
}
