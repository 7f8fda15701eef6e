// The sound card, or none: then everything plays silently, as long as it would.
#pragma once

namespace platform::SoundOutput {

// A scripted run hears with the game's clock instead of the card's, so that it repeats exactly.
void Open(bool byGameClock);
void Update(float seconds);  // called by the main loop, after everything has moved
void Close();

}  // namespace platform::SoundOutput
