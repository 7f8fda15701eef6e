// Somebody who clicks on whatever there is: the things of the house, their round menus, the HUD, screens and
// popups. Only the pause is left alone, from which one leaves the game.
#pragma once
#include "platform/core/Random.h"

class PlayerByChance {
public:
    explicit PlayerByChance(std::uint64_t seed) : chance_(seed) {}
    void Act();  // one click or key

private:
    void ClickThing();
    void GoOn();
    void ClickControl();
    bool OneIn(int times) { return chance_.Range(0, times) == 0; }

    platform::Random chance_;
};
