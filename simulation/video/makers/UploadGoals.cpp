#include "simulation/video/makers/UploadGoals.h"

#include <string_view>

#include "simulation/engine/Engine.h"
#include "simulation/stories/Missions.h"
#include "simulation/video/VideoKinds.h"

void UploadGoals::Count(VideoType type) {
    const auto engine = Engine::Get();
    const VideoKind& kind = KindOf(type);
    for (const std::string_view goal : {kind.goal, kind.secondGoal})
        if (engine && !goal.empty()) engine->missions->SetProgressByObjective(goal, 1);
}
