// Plays in place of a person, through the same entrance as real hands (Input::Feed…): a script, or a player
// of the tests. It gets fixed time steps, and only the pictures that it wants are drawn.
#pragma once

namespace platform {

class AutomaticPlayer {
public:
    virtual ~AutomaticPlayer() = default;

    virtual void Update() = 0;    // once a frame, before Input::BeginFrame
    virtual void GameEnds() = 0;  // whether it is done or not
    virtual bool IsDone() const = 0;
    virtual bool HasFailed() const = 0;
    virtual bool WantsPicture() const = 0;  // of this frame

    // As on a real screen. With exactly 60 frames a second, they would end right on full seconds and hours,
    // where the last digit of a number decides what happens.
    virtual float SecondsPerFrame() const { return 1 / 59.94f; }
};

}  // namespace platform
