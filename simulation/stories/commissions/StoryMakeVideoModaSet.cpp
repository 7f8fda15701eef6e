#include "simulation/stories/commissions/StoryMakeVideoModaSet.h"

#include "platform/core/Unbuilt.h"

float StoryMakeVideoModaSet::nextStory = 0;

void StoryMakeVideoModaSet::CheckCreateNewEvent(StoryEvent trigger, float currentDay) {
    UNBUILT;
}
bool StoryMakeVideoModaSet::IsValidVideo(const VideoMaker& video) const {
    return UNBUILT;
}
void StoryMakeVideoModaSet::LoadStory(DAO::Story& row) {
    UNBUILT;
}
float StoryMakeVideoModaSet::GetExternalRatio() const {
    return UNBUILT;
}
bool StoryMakeVideoModaSet::CheckVideoModa(const VideoMakerModa& video) {
    return UNBUILT;
}
