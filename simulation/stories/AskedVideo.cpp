#include "simulation/stories/AskedVideo.h"

#include <algorithm>

#include "data/tables/Video.h"
#include "services/interface/Tutorial.h"
#include "simulation/engine/Engine.h"
#include "simulation/stories/MissionDAO.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/stories/commissions/VideoCommission.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/video/makers/VideoMaker.h"

AskedFor WhatIsAskedFor(VideoType type) {
    if (Tutorial::IsMainRunning()) return AskedFor::Everything;
    const VideoKind& kind = KindOf(type);
    const bool isGoal = std::ranges::any_of(std::array{kind.goal, kind.secondGoal}, [](auto goal) {
        return !goal.empty() && !MissionDAO::GetIdMissionFromObjectiveString(goal).empty();
    });
    return isGoal ? AskedFor::Kind : AskedFor::Nothing;
}

// One video is asked for: another like it is the player's own idea.
static bool IsWantedBy(const Story& story, const VideoMaker& video) {
    const auto* const request = dynamic_cast<const VideoCommission*>(&story);
    if (!request || !request->IsValidVideo(video)) return false;
    const VideoMaker* const sent = request->FindPublished();
    return !sent || sent == &video;
}

AskedFor WhatIsAskedFor(const VideoMaker& video) {
    const bool isRequest = std::ranges::any_of(Engine::Get()->storyFactory->activeStories,
                                               [&](const Story* story) { return IsWantedBy(*story, video); });
    return isRequest ? AskedFor::Everything
                     : std::max(AskedFor(int(video.data->Asked)), WhatIsAskedFor(video.videoType));
}
