#include "characters/states/places/PlayerRecreativaState.h"

#include "characters/machine/CharacterMoveTo.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "minigames/arcade/MiniGameAbstract.h"
#include "minigames/arcade/MiniGameController.h"
#include "minigames/arcade/puzzle/MiniGamePuzzle.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Ui.h"
#include "world/objects/furniture/TRecreativa.h"

using namespace platform;

STATE(PlayerRecreativaState, PS_Recreativa)

void PlayerRecreativaState::OnEnterState() {
    const PlayerStateManager::Order order = manager.currentOrderQueue;
    machine_ = order ? dynamic_cast<TRecreativa*>(order->targetObject.Get()) : nullptr;
    plays_ = false;
    if (!machine_) manager.CancelCurrentAction();
}

void PlayerRecreativaState::OnUpdate() {
    if (!machine_ || manager.currentAction != EPlayerActions::PA_Recreativa)
        return manager.ChangeState(EPlayerStates::PS_Idle);
    PullTo(*machine_->trStart, 8, 0);
    if (!plays_ && RotateUpdate(TurnTowards(machine_->trStart->GetForward()))) InsertCoin();
}

void PlayerRecreativaState::InsertCoin() {
    plays_ = true;
    manager.AnimatorSetTrigger("play_arcade");
    const Ref<MiniGameAbstract> game = MiniGameController::GetMiniGame(MiniGameType(machine_->miniGameType));
    if (!game) return manager.CancelCurrentAction();
    game->TOTAL_TIME = dynamic_cast<MiniGamePuzzle*>(game.Get()) ? 30 : 60;
    MiniGameController::ShowMiniGame(game);
}

void PlayerRecreativaState::OnExitState() {
    if (plays_) manager.AnimatorSetTrigger("exitSubstate");
    if (manager.chrMoveto) manager.chrMoveto->MakeAgent();
    if (const Ref<MiniGameAbstract> game = MiniGameController::currentMiniGame) {
        game->EndGame();
        MiniGameController::CloseCurrentMinigame();
    }
}
