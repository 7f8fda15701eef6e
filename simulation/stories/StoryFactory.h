// Makes stories and looks how they go. `storyFactory` of Engine.
#pragma once
#include <variant>

#include "simulation/stories/Story.h"

class PlayerStateManager;
class VideoMaker;
enum class ChannelType : int;

class StoryFactory {
public:
    using Reference =
        std::variant<std::nullptr_t, const VideoMaker*, PlayerStateManager*>;  // what it happened to

    void InitFactory(ChannelType type);
    void CheckCreateStories(Story::StoryEvent trigger);
    void CheckStories(Story::StoryEvent trigger, Reference reference, bool force);
    void RemovePendingNetworkStories(bool force);
};
