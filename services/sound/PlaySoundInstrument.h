// The sound of a musical instrument while a character plays it.
#pragma once

enum class Instrument : int;
class PlayerSoundManager;

struct PlaySoundInstrument {
    static void PlayInstrument(PlayerSoundManager* sm, Instrument inst);
    static void StopInstrument(PlayerSoundManager* sm, Instrument inst);
};
