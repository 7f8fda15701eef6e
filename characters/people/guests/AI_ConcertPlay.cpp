#include "characters/people/guests/AI_ConcertPlay.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/ComponentType.h"
#include "world/objects/work/TGenericInstrument.h"

COMPONENT_FROM(AI_ConcertPlay, AI_Base)

void AI_ConcertPlay::SetInstrument(TGenericInstrument* played) {
    instrument = played;
    Order(EPlayerStates::PS_PlayMusic, EPlayerActions::PA_PlayMusic, played);
}

void AI_ConcertPlay::StartPlaying() {
    manager->AnimatorSetTrigger("startConcert");
}

void AI_ConcertPlay::StopPlaying() {
    Order(EPlayerStates::PS_EndConcertPlayer, EPlayerActions::PA_EndConcertPlayer, instrument.Get());
}
