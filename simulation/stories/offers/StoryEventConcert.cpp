#include "simulation/stories/offers/StoryEventConcert.h"

#include "platform/core/Unbuilt.h"

float StoryEventConcert::nextStoryTime = -1;
DAO::Link<const DAO::Story_data> StoryEventConcert::storyType;

void StoryEventConcert::CheckCreateNewEvent(StoryEvent trigger, float currentDay) {
    UNBUILT;
}
bool StoryEventConcert::NextEventConcert() {
    return UNBUILT;
}
void StoryEventConcert::CreateStory(const DAO::Story_data& storyType, float duration,
                                    VidstarController* forcedVidstar, bool cheatMode) {
    UNBUILT;
}
void StoryEventConcert::LoadStory(DAO::Story& row) {
    UNBUILT;
}
