// An invitation to play at somebody else's home.
#pragma once
#include "simulation/stories/commissions/OutsideInvitation.h"

class StoryMakeVideoOutside : public OutsideInvitation {
public:
    static void CheckCreateNewEvent(StoryEvent trigger, float currentDay);

private:
    static float nextStory;  // day of the next attempt; 0 or less: not planned
};
