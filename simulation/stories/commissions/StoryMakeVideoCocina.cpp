#include "simulation/stories/commissions/StoryMakeVideoCocina.h"

#include "platform/core/Unbuilt.h"

float StoryMakeVideoCocina::nextStory = 0;

void StoryMakeVideoCocina::CheckCreateNewEvent(StoryEvent trigger, float currentDay) {
    UNBUILT;
}
bool StoryMakeVideoCocina::IsValidVideo(const VideoMaker& video) const {
    return UNBUILT;
}
void StoryMakeVideoCocina::LoadStory(DAO::Story& row) {
    UNBUILT;
}
float StoryMakeVideoCocina::GetExternalRatio() const {
    return UNBUILT;
}
bool StoryMakeVideoCocina::CheckVideoCocina(const VideoMakerCocina& video) {
    return UNBUILT;
}
