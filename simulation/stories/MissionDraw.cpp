// Which missions the player could fulfil by now, and one of them by chance.
#include <algorithm>

#include "data/DAOExcel.h"
#include "data/tables/Event.h"
#include "data/tables/Mission.h"
#include "data/tables/Mission_data.h"
#include "services/utilities/Fresh.h"
#include "services/utilities/MathFuncs.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Courses.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/shops/fashion/ModaCatwalkDAO.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/MissionDAO.h"
#include "simulation/stories/MissionObjectives.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/video/makers/VideoRules.h"
#include "simulation/vidstar/ProgressController.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::DAOExcel;
using Is = MissionObjectives;

namespace {

constexpr int everyChannel = -1;

constexpr std::string_view alwaysPossible[] = {Is::MIS_BUY_GAME, Is::MIS_BUY_SONG, Is::MIS_DO_SET};

bool IsPossibleForAnybody(std::string_view objective, const Engine& engine) {
    using Element = ProgressController::ProgressElement;
    if (objective == Is::MIS_UPLOAD_VLOG) return engine.progress->CheckProgressElement(Element::Vlog);
    if (objective == Is::MIS_UPLOAD_INTERVIEW)
        return engine.progress->CheckProgressElement(Element::VideoInterview);
    if (objective == Is::MIS_GO_DISCO || objective == Is::MIS_GO_CINEMA)
        return engine.narrativa->CanAccessFerias();
    if (objective == Is::MIS_WORK) return engine.narrativa->CanAccessTrabajo();
    if (objective == Is::MIS_GO_SCHOOL) return engine.current_house == 0;
    if (objective == Is::MIS_DO_COURSE)
        return engine.current_house >= 1 && !engine.courses->AreAllCoursesCompleted(engine.vidstar->GetID());
    return objective == Is::MIS_UPLOAD_COLAB_VIDEO && std::ranges::any_of(videoKinds, [](const auto& kind) {
               return kind.isForTwo && VideoRules::CanMake(kind);
           });
}

// Some evenings only come by invitation.
template <class Test>
bool IsInvitedThisWeek(const Engine& engine, Test&& test) {
    constexpr float week = 7;
    return std::ranges::any_of(EventDAO::GetNoAssistedIncomingEvents(), [&](const DAO::Event* event) {
        return event->Day < engine.current_day + week && test(*event);
    });
}

bool IsPossibleForChannel(std::string_view objective, const Engine& engine) {
    for (const VideoKind& kind : videoKinds)
        if (kind.goal == objective) return VideoRules::CanMake(kind);
    const Narrativa& story = *engine.narrativa;
    if (objective == Is::MIS_GO_CONCERT)
        return IsInvitedThisWeek(engine, [](const DAO::Event& event) {
            return EventDAO::IsConcert(EventDAO::GetType(event)) && !EventDAO::IsPlayersShow(event);
        });
    if (objective == Is::MIS_GO_RESTAURANT) return story.CanAccessPresentations();
    if (objective == Is::MIS_GO_MODA_SHOW)
        return ModaCatwalkDAO::CanCreateCatwalk() &&
               (story.CanOrganizeModaCatwalk2() || story.CanOrganizeModaCatwalk3());
    if (objective == Is::MIS_GO_MODA_STUDIO)
        return IsInvitedThisWeek(engine, [](const DAO::Event& event) {
            return EventDAO::GetType(event) == EventDAO::EType::ModaStudio;
        });
    return std::ranges::count(alwaysPossible, objective);
}

}  // namespace

MissionDAO::Datas MissionDAO::HouseMisionDatas(int house) {
    return DAOExcel::Mission_data->FillData(
        [house, channel = int(Engine::GetChannelType())](const DAO::Mission_data& data) {
            return data.House_req <= house && (data.Type == everyChannel || data.Type == channel);
        });
}

MissionDAO::Data MissionDAO::GetRandomMission(const DAO::Mission* main) {
    const Engine& engine = *Engine::Get();
    const Data taken = main ? GetMissionData(main->Id_mission) : nullptr;
    Datas candidates = HouseMisionDatas(engine.current_house);
    std::erase_if(candidates, [&](const DAO::Mission_data* data) {
        return (taken && data->Objective == taken->Objective) ||
               !(data->Type == everyChannel ? IsPossibleForAnybody : IsPossibleForChannel)(data->Objective,
                                                                                           engine);
    });
    return Fresh::Row("goals", candidates);
}

MissionDAO::Mission MissionDAO::CreateMissionFromData(const DAO::Mission_data* data) {
    if (!data) return nullptr;
    const int house = Engine::Get()->current_house;
    const std::int64_t bound = house < 2   ? data->Value_house_0
                               : house < 4 ? data->Value_house_2
                                           : data->Value_house_4;
    DAO::Mission* const mission = DAOExcel::Mission->New();
    mission->Id_mission = data->Id;
    mission->Id_savegame = Engine::GetSavegame();
    mission->Milestone =
        bound > data->Value_min ? MathFuncs::RandomRange(int(data->Value_min), int(bound)) : data->Value_min;
    mission->Save();
    return mission;
}
