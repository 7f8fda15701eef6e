#include "simulation/stories/WorkInHand.h"

#include "data/tables/Jobs_data.h"
#include "data/tables/Video.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/stories/MissionObjectives.h"
#include "simulation/stories/Missions.h"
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

}  // namespace

bool WorkInHand::IsLearning() {
    const VidstarController& star = *Engine::Get()->vidstar;
    const DAO::Jobs_data* const job = JobOf(star);
    return (job && job->Money < 1) || star.action() == VidstarAction::Studying;
}

void WorkInHand::CountForWeek() {
    const Engine& engine = *Engine::Get();
    Missions& goals = *engine.missions;
    if (IsLearning()) goals.SetProgressByObjective(MissionObjectives::MIS_GO_SCHOOL, 1);
    if (const auto* const job = JobOf(*engine.vidstar); job && job->Money > 0)
        goals.SetProgressByObjective(MissionObjectives::MIS_WORK, 1);
    for (const auto& who : engine.collaborators->collaborators) {
        if (who->action() == VidstarAction::Coursing)
            goals.SetProgressByObjective(MissionObjectives::MIS_DO_COURSE, 1);
        if (IsMakingOutfit(*who)) goals.SetProgressByObjective(MissionObjectives::MIS_DO_SET, 1);
    }
    for (const Engine::Video& video : engine.VideosInMemory())
        if (VideoMaker::IsBeingMade(video->status) && !video->data->Has_counted)
            video->data->Has_counted = UploadGoals::Count(video->videoType);
}
