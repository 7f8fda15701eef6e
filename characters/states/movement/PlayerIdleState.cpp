#include "characters/states/movement/PlayerIdleState.h"

#include <glm/geometric.hpp>

#include "characters/machine/CharacterMoveTo.h"
#include "characters/machine/OrderSpot.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "platform/animation/Animator.h"
#include "platform/scene/SceneObject.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/stories/EventController.h"
#include "simulation/vidstar/VidstarController.h"

using namespace platform;
using enum EPlayerStates;

STATE(PlayerIdleState, PS_Idle)

namespace {

constexpr float besidesTheSpot = .2f;  // metres; a shorter way needs no walk
constexpr float besidesThePartner = .025f;

}  // namespace

void PlayerIdleState::OnEnterState() {
    standing_.Begin(manager);
    if (!manager.root_animator_player()) return;
    if (manager.chrMoveto) manager.chrMoveto->MakeAgent();
    manager.AnimatorResetTrigger("sit");
    switch (manager.previousStateEnum) {
        case PS_UseMobile:
        case PS_Mobile:
            manager.AnimatorSetBool("play_mobile", false);
            manager.AnimatorSetTrigger("mobile_out");
            break;
        case PS_Butaca:
        case PS_StealPC:
            break;
        default:
            manager.AnimatorSetTrigger(manager.isXaxa ? "XaxaIdle" : "idle");
    }
}

void PlayerIdleState::OnUpdate() {
    manager.Ease("vely", 0, 5);
    if (manager.currentAction == EPlayerActions::PA_None) standing_.Turn(manager);
    const Animator& body = *manager.root_animator_player();
    const Animator::State shown = body.GetState();
    const bool isSeated = shown.IsTagged("butaca_idle"), isIdle = shown.IsTagged("idle");
    if (isSeated || (isIdle && !body.IsInTransition())) {
        manager.AnimatorResetTrigger(manager.isXaxa ? "XaxaIdle" : "idle");
        if (manager.currentAction == EPlayerActions::PA_None) return standing_.Update(manager);
        if (isSeated && manager.currentAction == EPlayerActions::PA_Talk_Interaction &&
            manager.currentOrderQueue)
            return manager.ChangeState(manager.currentOrderQueue->wantedState);
        if (body.speed > 0) CheckCurrentAction();  // the player may have stopped everybody
        return;
    }
    if (!isSeated && !isIdle) manager.AnimatorSetTrigger("idle");
}

void PlayerIdleState::CheckCurrentAction() {
    const PlayerStateManager::Order order = manager.currentOrderQueue;
    if (!order) return;
    const EPlayerActions action = manager.currentAction;
    const auto begin = [&] { manager.ChangeState(order->wantedState); };
    const bool hasPlace = order->targetObject || action == EPlayerActions::PA_Goto ||
                          action == EPlayerActions::PA_PreparePartyInvite ||
                          action == EPlayerActions::PA_CreateRecetaAuto;  // its place is in the kitchen
    if (!hasPlace || action == EPlayerActions::PA_Collection) return begin();

    const vec3 own = manager.GetObject().GetPosition();
    if (IsInteraction(action)) {
        const Ref<PlayerStateManager> partner = order->targetPlayer;
        if (!partner) return begin();
        // A teammate on vacation is gone for days.
        if (!partner->IsActive() && Engine::Get()->collaborators->IsOnVacation(partner->vidstarID)) {
            manager.Explain({"refused_holiday", partner->vidstar->name()});
            return manager.CancelCurrentAction();
        }
        // After loading, a teammate who sleeps at home is idle, but as far away as one who has walked there.
        if (!partner->IsActive() || partner->currentStateEnum == PS_ExitHouse ||
            partner->currentStateEnum == PS_EnterHouse) {
            // Before an event, don't wait for a teammate who has gone home, because the clock hardly moves
            // then.
            const bool isCalledOut = manager.IsMainPlayer() && Engine::Get()->eventController->HasPlans();
            if (isCalledOut && !partner->IsActive()) manager.CancelCurrentAction();
            return;
        }
        const bool isTrade = action == EPlayerActions::PA_Talk_Interaction &&
                             (manager.talkSubject == ETalkSubject::BlackMarket ||
                              partner->talkSubject == ETalkSubject::BlackMarket);
        const float wanted =
            isTrade ? PlayerStateManager::DISTANCE_BLACKMARKET : PlayerStateManager::DISTANCE_TALK;
        const float away = glm::distance(own, partner->GetObject().GetPosition());
        if (std::abs(away - wanted) > besidesThePartner) return manager.ChangeState(PS_Walk);
        return begin();
    }
    const std::optional<vec3> spot = FindSpot(manager, *order);
    if (spot && glm::length(vec2(own.x - spot->x, own.z - spot->z)) > besidesTheSpot)
        return manager.ChangeState(PS_Walk);
    if (order->wantedState == PS_Idle && manager.vidstarID != 200) manager.EndAction(EPlayerActions::PA_Goto);
    begin();
}
