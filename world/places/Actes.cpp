#include "world/places/Actes.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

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
