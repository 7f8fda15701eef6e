#include "minigames/concert/MidiConverter.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(MidiConverter, midiTxt)

void MidiConverter::Start() {
    UNBUILT;
}
std::string MidiConverter::GetNoteName(int) {
    return UNBUILT;
}
