#include "simulation/stories/commissions/StoryMakeVideoCocinaOutside.h"

#include "platform/core/Unbuilt.h"

float StoryMakeVideoCocinaOutside::nextStory = -1;

void StoryMakeVideoCocinaOutside::CheckCreateNewEvent(StoryEvent trigger, float currentDay) {
    UNBUILT;
}
