#include "simulation/stories/WorkInHand.h"

#include <algorithm>
#include <vector>

#include "data/tables/Jobs_data.h"
#include "data/tables/Video.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/stories/MissionObjectives.h"
#include "simulation/stories/Missions.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/video/makers/UploadGoals.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"

namespace {

const DAO::Jobs_data* JobOf(const VidstarController& star) {
    return star.action() == VidstarAction::DoingJob ? star.futureWork : nullptr;
}

bool IsMakingOutfit(const VidstarController& who) {
    return who.isDiscoveringModaSet || who.hasModaSetReady ||
           who.action() == VidstarAction::CreateModaSetOutside;
}

std::vector<std::string_view> GoalsOfWhatPeopleDo() {
    const Engine& engine = *Engine::Get();
    std::vector<std::string_view> goals;
    if (WorkInHand::IsLearning()) goals.push_back(MissionObjectives::MIS_GO_SCHOOL);
    if (const auto* const job = JobOf(*engine.vidstar); job && job->Money > 0)
        goals.push_back(MissionObjectives::MIS_WORK);
    for (const auto& who : engine.collaborators->collaborators) {
        if (who->action() == VidstarAction::Coursing) goals.push_back(MissionObjectives::MIS_DO_COURSE);
        if (IsMakingOutfit(*who)) goals.push_back(MissionObjectives::MIS_DO_SET);
    }
    return goals;
}

bool IsToCount(const VideoMaker& video) {
    return VideoMaker::IsBeingMade(video.status) && !video.data->Has_counted;
}

}  // namespace

bool WorkInHand::IsLearning() {
    const VidstarController& star = *Engine::Get()->vidstar;
    const DAO::Jobs_data* const job = JobOf(star);
    return (job && job->Money < 1) || star.action() == VidstarAction::Studying;
}

std::int64_t WorkInHand::Towards(std::string_view goal) {
    return std::ranges::count(GoalsOfWhatPeopleDo(), goal) +
           std::ranges::count_if(Engine::Get()->VideosInMemory(), [goal](const Engine::Video& video) {
               const VideoKind& kind = KindOf(video->videoType);
               return IsToCount(*video) && (kind.goal == goal || kind.secondGoal == goal);
           });
}

void WorkInHand::CountForWeek() {
    for (const std::string_view goal : GoalsOfWhatPeopleDo())
        Engine::Get()->missions->SetProgressByObjective(goal, 1);
    for (const Engine::Video& video : Engine::Get()->VideosInMemory())
        if (IsToCount(*video)) video->data->Has_counted = UploadGoals::Count(video->videoType);
}
