// The sound card, or none: then everything plays silently, as long as it would.
#pragma once
#include <memory>

#include "platform/core/Math.h"

namespace platform {

class SoundVoice;

namespace SoundOutput {

// A scripted run hears with the game's clock instead of the card's, so that it repeats exactly.
void Open(bool byGameClock);
void Update(float seconds);  // called by the main loop, after everything has moved
void Close();

bool IsByGameClock();
int Opening();  // grows each time it is opened; 0 while it is closed
int Rate();     // samples a second

void Add(std::shared_ptr<SoundVoice> voice);  // plays it to its end

// Where the ears are: set by the SoundListener, else the main camera's place.
struct Ears {
    vec3 place{0};
    quat turn{1, 0, 0, 0};
};
const Ears& GetEars();

}  // namespace SoundOutput
}  // namespace platform
