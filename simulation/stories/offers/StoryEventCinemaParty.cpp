#include "simulation/stories/offers/StoryEventCinemaParty.h"

#include "platform/core/Unbuilt.h"

DAO::Link<DAO::Friend_data> StoryEventCinemaParty::friend_;
float StoryEventCinemaParty::dayNextStory = 0;
DAO::Link<const DAO::Story_data> StoryEventCinemaParty::nextStory;

void StoryEventCinemaParty::CheckCreateNewEvent(StoryEvent trigger, float currentDay) {
    UNBUILT;
}
DAO::Link<const DAO::Story_data> StoryEventCinemaParty::NextEvent() {
    return UNBUILT;
}
void StoryEventCinemaParty::CreateStory(const DAO::Story_data& storyType, float duration,
                                        VidstarController* forcedVidstar, bool cheatMode) {
    UNBUILT;
}
void StoryEventCinemaParty::LoadStory(DAO::Story& row) {
    UNBUILT;
}
void StoryEventCinemaParty::StoryAcuation(PlayerStateManager& friendInScene) {
    UNBUILT;
}
void StoryEventCinemaParty::ExecuteTalk() {
    UNBUILT;
}
