#include "simulation/stories/offers/StoryEventDesafioCocina.h"

#include "platform/core/Unbuilt.h"

float StoryEventDesafioCocina::nextStoryTime = -1;
DAO::Link<const DAO::Story_data> StoryEventDesafioCocina::storyType;

void StoryEventDesafioCocina::CheckCreateNewEvent(StoryEvent trigger, float currentDay) {
    UNBUILT;
}
bool StoryEventDesafioCocina::NextEventDesafio() {
    return UNBUILT;
}
void StoryEventDesafioCocina::CreateStory(const DAO::Story_data& storyType, float duration,
                                          VidstarController* forcedVidstar, bool cheatMode) {
    UNBUILT;
}
void StoryEventDesafioCocina::LoadStory(DAO::Story& row) {
    UNBUILT;
}
