#include "simulation/stories/Missions.h"

#include "data/DAOExcel.h"
#include "data/tables/Mission.h"
#include "data/tables/Mission_data.h"
#include "platform/core/Text.h"
#include "services/interface/Ui.h"
#include "services/messages/EventMessagingManager.h"
#include "services/messages/Messages.h"
#include "services/texts/LocaleManager.h"
#include "simulation/stories/MissionDAO.h"

static MissionDAO::Mission Draw(const DAO::Mission* beside) {
    return MissionDAO::CreateMissionFromData(MissionDAO::GetRandomMission(beside));
}

static void TellMissed(const DAO::Mission& mission) {
    const std::string& objective = MissionDAO::GetMissionData(mission.Id_mission)->Objective;
    News news(News::EType::NEWS);
    news.title =
        LocaleManager::getLiteral("goal_missed", "goal", LocaleManager::getLiteral(objective + "_title"));
    news.des = LocaleManager::getLiteral("goal_missed_text", "done", platform::Join(mission.Progress),
                                         "target", platform::Join(MissionDAO::GetTarget(mission)));
    news.color = News::eventcolor::yellow;
    Ui::Tell(std::move(news));
}

void Missions::PreloadMissions() {
    const auto [main, secondary] = MissionDAO::GetActiveMission();
    activeMission = main ? main : Draw(nullptr);
    secondaryMission = secondary ? secondary : Draw(activeMission);
}

void Missions::ReloadMissions(bool weekRefresh) {
    if (weekRefresh) {
        MissionDAO::ClaimUnpaid();
        for (DAO::Mission* mission : MissionDAO::GetActiveMissions()) {
            if (mission->Progress < MissionDAO::GetTarget(*mission)) TellMissed(*mission);
            MissionDAO::ClaimMission(*mission);
        }
        PreloadMissions();
    } else {
        const MissionDAO::Pair open = MissionDAO::GetActiveMission();
        activeMission = open.main;
        secondaryMission = open.secondary;
    }
    if (activeMission || secondaryMission)
        EventMessagingManager::TriggerEvent(EventMissionRefresh(weekRefresh));
}

// Adds `progress` to the active mission that asks for this, if there is one.
void Missions::SetProgressByObjective(std::string_view objective, std::int64_t progress) {
    const std::vector<std::int64_t> ids = MissionDAO::GetIdMissionFromObjectiveString(objective);
    if (!ids.empty()) SetProgress(progress, *DAO::DAOExcel::Mission->getByid(ids.front()));
}

void Missions::SetProgress(std::int64_t progress, DAO::Mission& mission) {
    MissionDAO::SetProgress(mission.Id, progress);
    ReloadMissions(false);
}

// Ends missions about school, because the player goes to school only in the first house.
void Missions::CheckHouseChange() {
    for (const std::int64_t id : MissionDAO::GetIdMissionFromObjectiveString(MissionDAO::MIS_GO_SCHOOL)) {
        DAO::Mission& mission = *DAO::DAOExcel::Mission->getByid(id);
        const std::int64_t design = mission.Id_mission;
        MissionDAO::ClaimMission(mission);
        EventMessagingManager::TriggerEvent(EventMissionComplete(design));
    }
}
