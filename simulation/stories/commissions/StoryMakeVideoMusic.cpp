#include "simulation/stories/commissions/StoryMakeVideoMusic.h"

#include "platform/core/Unbuilt.h"

float StoryMakeVideoMusic::nextStory = 0;

void StoryMakeVideoMusic::CheckCreateNewEvent(StoryEvent trigger, float currentDay) {
    UNBUILT;
}
bool StoryMakeVideoMusic::IsValidVideo(const VideoMaker& video) const {
    return UNBUILT;
}
void StoryMakeVideoMusic::LoadStory(DAO::Story& row) {
    UNBUILT;
}
float StoryMakeVideoMusic::GetExternalRatio() const {
    return UNBUILT;
}
bool StoryMakeVideoMusic::CheckVideoMusic(const VideoMakerMusic& video) {
    return UNBUILT;
}
