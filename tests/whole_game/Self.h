// How the player's star is doing, and what it has.
#pragma once
#include <string>

class VidstarController;

namespace Self {

const VidstarController& Star();
bool IsFree();  // at home, with nothing open; all that was ordered is done or paused

bool HasTime();  // free, and nothing is left half done

float ShareOfMonth();  // the part of the month that is over
float Spare();         // money that the next bills don't need

bool HasMaterial();  // something to make a video about; a song's license lasts only for a few videos

bool IsSaving();      // for the next house, or for what the story asks for
std::string Doing();  // for reports

}  // namespace Self
