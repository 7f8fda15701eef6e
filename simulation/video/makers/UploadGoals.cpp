#include "simulation/video/makers/UploadGoals.h"

#include <string_view>

#include "data/tables/Player_dataQueries.h"
#include "simulation/engine/Engine.h"
#include "simulation/stories/Missions.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/video/makers/VideoMaker.h"

bool UploadGoals::Count(VideoType type) {
    const auto engine = Engine::Get();
    const VideoKind& kind = KindOf(type);
    bool isAskedFor = false;
    for (const std::string_view goal : {kind.goal, kind.secondGoal})
        if (engine && !goal.empty()) isAskedFor |= engine->missions->SetProgressByObjective(goal, 1);
    return isAskedFor;
}

void UploadGoals::CountOfOlderGame() {
    constexpr std::string_view key = "uploads_count_when_published";
    if (DAO::SavedNumber(key) != 0) return;
    DAO::SaveNumber(key, 1);
    for (const auto& video : Engine::Get()->videoMaker)
        if (VideoMaker::IsVideoPostProducing(video->status) || video->status == VideoMaker::EState::Comments)
            Count(video->videoType);
}
