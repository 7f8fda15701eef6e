// What a goal or a dream pays. At home it flies from the player to the HUD and counts when it gets there.
#pragma once

struct Reward {
    int experience = 0, ideas = 0, money = 0;
    void Give() const;
};
