// How long the frames of a run took, for --times.
#pragma once
#include <string>
#include <vector>

namespace platform {

class FrameTimes {
public:
    // Frames that opened a scene are told apart: loading isn't the same as being slow.
    void Add(float seconds, bool openedScene);
    float Median() const;
    std::string Report() const;  // "frames 600: median 11.2 ms, slowest 5% 14 ms, worst 24 ms; ..."

private:
    std::vector<float> frames_, openings_;
};

}  // namespace platform
