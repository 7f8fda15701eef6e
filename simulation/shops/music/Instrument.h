// The instruments, by their rows in Instrument_data. The names are those of models and texts.
#pragma once
#include "platform/core/Enum.h"

ENUM(Instrument, int, None, Micro1, Micro2, Micro3, Ukelele, GuitarAcoustic1, GuitarElectric1,
     GuitarGibsonFlying, GuitarDoubleNeck, Piano1, Piano2, Piano3, SynthAnalog1, SynthAnalog2, RithmBox1,
     RithmBox2, Bass1, Bass2, Bass3, Harmonica, Trumpet1, Trumpet2, Saxo1, Saxo2, Violin1, Violin2, Violin3,
     Djembe1, Djembe2, Drums1, Drums2)
