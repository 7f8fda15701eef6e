// Writes into the log how the channel grows: a line for each day, and one for each video whose time is over.
#pragma once
#include <cstdint>
#include <set>

class Chronicle {
public:
    void Update();

private:
    int day_ = -1;
    std::set<std::int64_t> told_;  // videos
};
