// The sound card, or none: then sounds only count how long they have played, and music isn't even made.
#pragma once
#include <memory>
#include <shared_mutex>

#include "platform/core/Math.h"
#include "platform/sound/SoundData.h"

namespace platform {

class Sound;
class SoundVoice;

namespace SoundOutput {

// A scripted run hears with the game's clock instead of the card's, so that it repeats exactly. It can keep
// what a card would have got.
void Open(bool byGameClock, bool keep = false);
SoundData TakeHeard();
void Update(float seconds);  // called by the main loop, after everything has moved
void Hold(bool held);        // all sounds stand still, and go on from there later
void Close();
// The sound server has ended, or the headphones are out: all plays on silently until there is a card again.
void LoseCard();

bool IsByGameClock();
bool IsHeard();      // by a card, or kept
bool IsConnected();  // while it is heard: the card is still there
int Opening();       // grows with each card, and when one is lost; 0 while it is closed
int Rate();          // samples a second
std::shared_lock<std::shared_mutex> KeepOpen();  // for other threads, as long as they hold it

// OpenAL turns a source down gently, but takes it away at once.
constexpr float fade = .06f;                                // seconds
void Add(std::shared_ptr<SoundVoice> voice);                // plays it to its end
void LetGo(unsigned source, std::shared_ptr<Sound> sound);  // ends one of OpenAL's sources without a pop

// Where the ears are: set by the SoundListener, else the main camera's place.
struct Ears {
    vec3 place{0};
    quat turn{1, 0, 0, 0};
};
const Ears& GetEars();

}  // namespace SoundOutput
}  // namespace platform
