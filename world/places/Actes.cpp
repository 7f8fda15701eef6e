#include "world/places/Actes.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "simulation/engine/Engine.h"

COMPONENT_FROM(Actes, PlaceEvent, trItem, trItemDos, trItemDosGame, trActesExtras, trSeats, trSpeech)

platform::Routine Actes::cSetup() {
    return UNBUILT;
}
void Actes::Update() {
    UNBUILT;
}
void Actes::GoToEmptySeat(Character) {
    UNBUILT;
}
void Actes::BeginShow() {
    UNBUILT;
}
platform::Routine Actes::cStartSequenceConsole() {
    return UNBUILT;
}
platform::Routine Actes::cStartSequenceGame() {
    return UNBUILT;
}
platform::Routine Actes::cStartSequenceMobile() {
    return UNBUILT;
}

std::optional<float> Actes::SecondsPerDay() const {
    return Engine::seconds_per_day_cine_actes;
}
