#include "simulation/stories/offers/StoryEventConsolePresentation.h"

#include "platform/core/Unbuilt.h"

DAO::Link<const DAO::Story_data> StoryEventConsolePresentation::nextStory;
float StoryEventConsolePresentation::dayNextstory = 0;

void StoryEventConsolePresentation::CheckCreateNewEvent(StoryEvent trigger, float currentDay) {
    UNBUILT;
}
DAO::Link<const DAO::Story_data> StoryEventConsolePresentation::NextEventPresentation() {
    return UNBUILT;
}
void StoryEventConsolePresentation::CreateStory(const DAO::Story_data& storyType, float duration,
                                                VidstarController* forcedVidstar, bool cheatMode) {
    UNBUILT;
}
void StoryEventConsolePresentation::LoadStory(DAO::Story& row) {
    UNBUILT;
}
