#include "simulation/stories/offers/StoryEventModastudio.h"

#include "platform/core/Unbuilt.h"

float StoryEventModastudio::nextStoryTime = -1;
DAO::Link<const DAO::Story_data> StoryEventModastudio::storyType;

void StoryEventModastudio::CheckCreateNewEvent(StoryEvent trigger, float currentDay) {
    UNBUILT;
}
bool StoryEventModastudio::NextEventModaStudio() {
    return UNBUILT;
}
void StoryEventModastudio::CreateStory(const DAO::Story_data& storyType, float duration,
                                       VidstarController* forcedVidstar, bool cheatMode) {
    UNBUILT;
}
void StoryEventModastudio::LoadStory(DAO::Story& row) {
    UNBUILT;
}
