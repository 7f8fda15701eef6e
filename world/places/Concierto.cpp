#include "world/places/Concierto.h"

#include "data/tables/Event.h"
#include "platform/animation/Animator.h"
#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "simulation/engine/Engine.h"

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

std::optional<float> Concierto::SecondsPerDay() const {
    return musicBand.evento && musicBand.evento->Is_game == 1 ? Engine::seconds_per_day_concert_mine
                                                              : Engine::seconds_per_day_concert_public;
}
