#include "world/places/Concierto.h"

#include "platform/animation/Animator.h"
#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(Concierto, PlaceEvent, peoplePublicContainer, instrumentSpotsContainer, camerasAnimator,
               firstConcertCamera, minigameMusica)

void Concierto::SetConcertData(DAO::Event&, int) {
    UNBUILT;
}
void Concierto::SetdummyConcertData() {
    UNBUILT;
}
platform::Routine Concierto::cSetup() {
    return UNBUILT;
}
void Concierto::Update() {
    UNBUILT;
}
void Concierto::StartConcert() {
    UNBUILT;
}
void Concierto::StartConcertCamera() {
    UNBUILT;
}
void Concierto::EndConcertCamera() {
    UNBUILT;
}
void Concierto::ChangeConcertQuality(int) {
    UNBUILT;
}
void Concierto::ConcertPlayersPreparedToPlay() {
    UNBUILT;
}
void Concierto::initConcertAnimations() {
    UNBUILT;
}
void Concierto::EndConcert() {
    UNBUILT;
}

Concierto::MusicBand Concierto::musicBand;
