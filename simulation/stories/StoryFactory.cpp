#include "simulation/stories/StoryFactory.h"

#include "platform/core/Unbuilt.h"

void StoryFactory::InitFactory(ChannelType type) {
    UNBUILT;
}
void StoryFactory::CheckCreateStories(Story::StoryEvent trigger) {
    UNBUILT;
}
void StoryFactory::CheckStories(Story::StoryEvent trigger, Reference reference, bool force) {
    UNBUILT;
}
void StoryFactory::RemovePendingNetworkStories(bool force) {
    UNBUILT;
}
