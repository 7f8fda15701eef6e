#include "services/sound/PlaySoundInstrument.h"

#include "platform/core/Unbuilt.h"

void PlaySoundInstrument::PlayInstrument(PlayerSoundManager* sm, Instrument inst) {
    UNBUILT;
}
void PlaySoundInstrument::StopInstrument(PlayerSoundManager* sm, Instrument inst) {
    UNBUILT;
}
