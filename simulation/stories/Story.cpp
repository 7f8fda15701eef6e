#include "simulation/stories/Story.h"

#include "platform/core/Unbuilt.h"

bool Story::IsValidVideo(const VideoMaker& video) const {
    return UNBUILT;
}
