// A recording that needs no player: after half a day of the game the video goes on, once.
#pragma once

class PlayerStateManager;

class AutoRecording {
public:
    void Begin();
    void Update(PlayerStateManager& maker);  // every frame of the recording

private:
    float timeToWait_ = 0;  // game days
};
