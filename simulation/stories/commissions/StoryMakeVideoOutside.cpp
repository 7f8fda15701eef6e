#include "simulation/stories/commissions/StoryMakeVideoOutside.h"

#include "platform/core/Unbuilt.h"

float StoryMakeVideoOutside::nextStory = -1;

void StoryMakeVideoOutside::CheckCreateNewEvent(StoryEvent trigger, float currentDay) {
    UNBUILT;
}
