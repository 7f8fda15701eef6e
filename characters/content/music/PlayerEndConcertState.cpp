#include "characters/content/music/PlayerEndConcertState.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "platform/core/Random.h"
#include "simulation/scene/Game.h"
#include "world/places/Concierto.h"

STATE(PlayerEndConcertState, PS_EndConcertPlayer)

void PlayerEndConcertState::OnEnterState() {
    manager.AnimatorSetTrigger("concert_end");
    manager.AnimatorSetInteger("concert_variant", platform::Random::Looks().Range(0, 2));
    if (const auto* concert = dynamic_cast<const Concierto*>(Game::instance->place.Get()))
        manager.AnimatorSetInteger("ConcertLike", concert->GetConcertQuality());
}

void PlayerEndConcertState::OnExitState() {
    manager.AnimatorSetInteger("ConcertLike", 0);
}
