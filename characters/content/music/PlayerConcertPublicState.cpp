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
    mood_ = float(previousQuality_);
    manager.AnimatorSetFloat("ConcertMood", mood_);
}

void PlayerConcertPublicState::ShowMood(float slowest) {
    previousQuality_ = manager.concertPublicSpot->concertQuality;
    manager.AnimatorSetInteger("ConcertLike", previousQuality_);
    remainingTime_ = Random::Looks().Range(.3f, slowest);
}

void PlayerConcertPublicState::OnUpdate() {
    const float step = 1.5f * Time::Delta();  // change the mood slowly, so that the arms don't jerk
    mood_ += std::clamp(float(previousQuality_) - mood_, -step, step);
    manager.Ease("ConcertMood", mood_, 5);
    if (manager.concertPublicSpot->concertQuality != previousQuality_ &&
        (remainingTime_ -= Time::Delta()) <= 0)
        ShowMood(1.5f);
    if (manager.currentAction == EPlayerActions::PA_PublicConcert ||
        manager.root_animator_player()->IsInTransition())
        return;
    manager.AnimatorSetInteger("ConcertLike", 0);
    manager.ChangeState(EPlayerStates::PS_Idle);
}
