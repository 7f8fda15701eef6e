// An invitation to cook in somebody else's kitchen.
#pragma once
#include "simulation/stories/commissions/OutsideInvitation.h"

class StoryMakeVideoCocinaOutside : public OutsideInvitation {
public:
    static void CheckCreateNewEvent(StoryEvent trigger, float currentDay);

private:
    static float nextStory;  // day of the next attempt; 0 or less: not planned
};
