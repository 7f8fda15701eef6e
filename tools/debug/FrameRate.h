// How many frames a second has, on the average of the last one.
#pragma once

struct FrameRate {
    void Count(float frameSeconds) {
        seconds_ += frameSeconds;
        if (seconds_ < 1) {
            sum_ += frameSeconds > 0 ? int(1 / double(frameSeconds)) : 0;
            ++frames_;
            return;
        }
        average = frames_ ? sum_ / frames_ : 0;
        seconds_ = 0;
        sum_ = frames_ = 0;
    }
    int average = 0;

private:
    float seconds_ = 0;
    int sum_ = 0, frames_ = 0;
};
