#include "characters/people/guests/AI_ConcertPlay.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(AI_ConcertPlay, AI_Base)

void AI_ConcertPlay::Init() {
    UNBUILT;
}
void AI_ConcertPlay::SetInstrument(TGenericInstrument*) {
    UNBUILT;
}
void AI_ConcertPlay::StartPlaying() {
    UNBUILT;
}
void AI_ConcertPlay::StopPlaying() {
    UNBUILT;
}
