#include "characters/states/visits/BaseMomScene.h"

#include "characters/camera/CameraMove.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/TurningFeet.h"
#include "characters/states/social/FaceToFace.h"
#include "platform/scene/SceneObject.h"
#include "simulation/scene/Game.h"
#include "simulation/scene/PlayersBody.h"

using namespace platform;

void BaseMomScene::OnEnterState() {
    didEnter = false;
    waits_ = 0;
    targetPlayer = manager.isMom ? PlayersBody() : Game::instance->momReference;
    if (!manager.isMom || !targetPlayer) return;
    if (manager.estropajo) manager.estropajo->SetActive(false);
    targetPlayer->ChangeState(kind_.state);
}

void BaseMomScene::OnUpdate() {
    if (!targetPlayer) return ForceEndState(manager);
    if (IsBodyAtRest("walk") || IsBodyAtRest("think_idle")) manager.AnimatorSetTrigger("idle");
    FaceToFace::Turn(manager, *targetPlayer);
    if (targetPlayer->currentStateEnum == kind_.state) FaceToFace::KeepDistance(manager, *targetPlayer);
    if (manager.isMom) Lead();
}

void BaseMomScene::Lead() {
    const auto* other = dynamic_cast<const BaseMomScene*>(targetPlayer->currentState);
    if (!didEnter && IsInAnimation()) {
        didEnter = true;
        if (kind_.isShownNear && CameraMove::instance && CameraMove::instance->IsActive())
            CameraMove::instance->pairShot.BeginTalk(targetPlayer->GetObject(), manager.GetObject());
    }
    constexpr float patience = 8;  // seconds to wait for the star to stop what they do
    const bool isHopeless = !other || (waits_ += UnhurriedSeconds(manager)) > patience;
    if (didEnter ? IsOver() : isHopeless) return ForceEndState(manager);
    if (didEnter || !IsReadyFor(*targetPlayer) || !other->IsReadyFor(manager)) return;
    manager.AnimatorSetTrigger(kind_.momTrigger);
    targetPlayer->AnimatorSetTrigger(kind_.playerTrigger);
}

void BaseMomScene::OnExitState() {
    if (manager.isMom && CameraMove::instance) CameraMove::instance->pairShot.End();
    if (manager.isMom && targetPlayer && targetPlayer->currentStateEnum == kind_.state)
        targetPlayer->ChangeState(EPlayerStates::PS_Idle);
}
