// What becomes of a video without the player: half a day of the game for the recording, and half a day for
// cutting it. Whoever is called away in between, or leaves the game, goes on where it was.
#pragma once

class PlayerStateManager;
class VideoMaker;

namespace AutoRecording {

void Update(PlayerStateManager& maker);         // every frame of the recording
bool Advance(VideoMaker& video, float byDays);  // true when that ends the step

}  // namespace AutoRecording
