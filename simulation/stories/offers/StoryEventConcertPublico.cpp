#include "simulation/stories/offers/StoryEventConcertPublico.h"

#include "platform/core/Unbuilt.h"

float StoryEventConcertPublico::nextStoryTime = -1;
DAO::Link<const DAO::Story_data> StoryEventConcertPublico::storyType;

void StoryEventConcertPublico::CheckCreateNewEvent(StoryEvent trigger, float currentDay) {
    UNBUILT;
}
bool StoryEventConcertPublico::NextEventConcertPublico() {
    return UNBUILT;
}
void StoryEventConcertPublico::CreateStory(const DAO::Story_data& storyType, float duration,
                                           VidstarController* forcedVidstar, bool cheatMode) {
    UNBUILT;
}
void StoryEventConcertPublico::LoadStory(DAO::Story& row) {
    UNBUILT;
}
