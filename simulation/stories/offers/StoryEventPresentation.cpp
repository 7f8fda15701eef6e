#include "simulation/stories/offers/StoryEventPresentation.h"

#include "platform/core/Unbuilt.h"

float StoryEventPresentation::nextStoryTime = -1;
DAO::Link<const DAO::Story_data> StoryEventPresentation::storyType;

void StoryEventPresentation::CheckCreateNewEvent(StoryEvent trigger, float currentDay) {
    UNBUILT;
}
bool StoryEventPresentation::NextEventPresentation() {
    return UNBUILT;
}
void StoryEventPresentation::CreateStory(const DAO::Story_data& storyType, float duration,
                                         VidstarController* forcedVidstar, bool cheatMode) {
    UNBUILT;
}
void StoryEventPresentation::LoadStory(DAO::Story& row) {
    UNBUILT;
}
void StoryEventPresentation::ParseAdditionalData(std::string_view text) {
    UNBUILT;
}
