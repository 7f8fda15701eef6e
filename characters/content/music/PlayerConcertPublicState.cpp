#include "characters/content/music/PlayerConcertPublicState.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "platform/animation/Animator.h"
#include "platform/core/Random.h"
#include "platform/core/Time.h"
#include "world/places/ConciertoPublicoSpot.h"

using namespace platform;

STATE(PlayerConcertPublicState, PS_PublicConcert)

void PlayerConcertPublicState::OnEnterState() {
    manager.AnimatorSetTrigger("concert_public");
    manager.AnimatorSetBool("ConcertSitDown", manager.concertPublicSpot->isSitDown);
    ShowMood(3);
    manager.AnimatorSetFloat("ConcertMood", float(previousQuality_));
}

void PlayerConcertPublicState::ShowMood(float slowest) {
    previousQuality_ = manager.concertPublicSpot->concertQuality;
    manager.AnimatorSetInteger("ConcertLike", previousQuality_);
    remainingTime_ = Random::Looks().Range(.3f, slowest);
}

void PlayerConcertPublicState::OnUpdate() {
    manager.Ease("ConcertMood", float(previousQuality_), 4);
    if (manager.concertPublicSpot->concertQuality != previousQuality_ &&
        (remainingTime_ -= Time::Delta()) <= 0)
        ShowMood(1.5f);
    if (manager.currentAction == EPlayerActions::PA_PublicConcert ||
        manager.root_animator_player()->IsInTransition())
        return;
    manager.AnimatorSetInteger("ConcertLike", 0);
    manager.ChangeState(EPlayerStates::PS_Idle);
}
