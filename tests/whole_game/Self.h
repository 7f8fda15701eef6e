// How the player's star is.
#pragma once
#include <string>

class VidstarController;

namespace Self {

const VidstarController& Star();
bool IsFree();  // at home, with nothing open; all that was ordered is done or paused

bool IsSaving();      // for the next house, or for what the story asks for
std::string Doing();  // for reports

}  // namespace Self
