// A player who hears everybody out: talks to whoever waits, and answers every popup.
#pragma once
#include <string>
#include <vector>

class LivingHouse;

struct Listener {
    explicit Listener(LivingHouse& where) : house(where) {}
    void Listen();  // until it has been quiet for a moment
    bool HasHeard(std::string_view textKey) const;

    LivingHouse& house;
    bool saysYes = true;
    std::vector<std::string> heard;
};
