#include "simulation/stories/commissions/StoryMakeVideoGaming.h"

#include "platform/core/Unbuilt.h"

float StoryMakeVideoGaming::nextStory = 0;

void StoryMakeVideoGaming::CheckCreateNewEvent(StoryEvent trigger, float currentDay) {
    UNBUILT;
}
bool StoryMakeVideoGaming::IsValidVideo(const VideoMaker& video) const {
    return UNBUILT;
}
void StoryMakeVideoGaming::LoadStory(DAO::Story& row) {
    UNBUILT;
}
float StoryMakeVideoGaming::GetExternalRatio() const {
    return UNBUILT;
}
bool StoryMakeVideoGaming::CheckVideoGaming(const VideoMakerGaming& video) {
    return UNBUILT;
}
