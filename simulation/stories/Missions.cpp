#include "simulation/stories/Missions.h"

#include "data/DAOExcel.h"
#include "data/tables/Mission.h"
#include "data/tables/Mission_data.h"
#include "data/tables/Player_dataQueries.h"
#include "platform/core/Text.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/messages/EventMessagingManager.h"
#include "services/messages/Messages.h"
#include "services/texts/LocaleManager.h"
#include "simulation/stories/MissionDAO.h"
#include "simulation/stories/WorkInHand.h"

static MissionDAO::Mission Draw(const DAO::Mission* beside) {
    return MissionDAO::CreateMissionFromData(MissionDAO::GetRandomMission(beside));
}

// The first missions come after the tutorial, so what it taught waits for them under this name.
static std::string InTutorial(std::string_view objective) {
    return platform::Join("tutorial_", objective);
}

static void TellOf(const DAO::Mission& mission, std::string_view key) {
    const std::string& objective = MissionDAO::GetMissionData(mission.Id_mission)->Objective;
    News news(News::EType::NEWS);
    news.title = LocaleManager::getLiteral(key, "goal", LocaleManager::getLiteral(objective + "_title"));
    news.des =
        LocaleManager::getLiteral(platform::Join(key, "_text"), "done", platform::Join(mission.Progress),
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
            if (mission->Progress < MissionDAO::GetTarget(*mission)) TellOf(*mission, "goal_missed");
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

void Missions::TellWhatEndsBefore(float day) {
    if (day < float(MissionDAO::DayOfNewGoals())) return;
    for (const DAO::Mission* mission : MissionDAO::GetActiveMissions())
        if (mission->Progress +
                WorkInHand::Towards(MissionDAO::GetMissionData(mission->Id_mission)->Objective) <
            MissionDAO::GetTarget(*mission))
            TellOf(*mission, "goal_ends");
}

// Should two missions ask for the same, the older one has it.
bool Missions::SetProgressByObjective(std::string_view objective, std::int64_t progress) {
    const std::vector<std::int64_t> ids = MissionDAO::GetIdMissionFromObjectiveString(objective);
    if (!ids.empty())
        SetProgress(progress, *DAO::DAOExcel::Mission->getByid(ids.front()));
    else if (Tutorial::IsMainRunning())
        DAO::AddToSavedNumber(InTutorial(objective), progress);
    return !ids.empty() || Tutorial::IsMainRunning();
}

void Missions::CountTutorial() {
    for (const DAO::Mission* mission : MissionDAO::GetActiveMissions()) {
        const std::string& objective = MissionDAO::GetMissionData(mission->Id_mission)->Objective;
        if (const std::int64_t done = DAO::SavedNumber(InTutorial(objective)))
            SetProgressByObjective(objective, done);
    }
}

void Missions::SetProgress(std::int64_t progress, DAO::Mission& mission) {
    MissionDAO::SetProgress(mission.Id, progress);
    ReloadMissions(false);
}

// Nobody can get further, so what was done is paid.
static void EndEarly(DAO::Mission& mission) {
    const std::int64_t design = mission.Id_mission;
    mission.Milestone = mission.Progress;
    mission.Completed = mission.Progress > 0;
    MissionDAO::ClaimMission(mission);
    EventMessagingManager::TriggerEvent(EventMissionComplete(design));
}

void Missions::CheckHouseChange() {
    for (const std::int64_t id : MissionDAO::GetIdMissionFromObjectiveString(MissionDAO::MIS_GO_SCHOOL))
        EndEarly(*DAO::DAOExcel::Mission->getByid(id));
}

void Missions::ExchangeTooDear() {
    for (DAO::Mission* mission : MissionDAO::GetActiveMissions()) {
        if (!MissionDAO::IsTooDear(*mission)) continue;
        TellOf(*mission, "goal_exchanged");
        EndEarly(*mission);
        Draw(MissionDAO::GetActiveMission().main);
        ReloadMissions(false);
    }
}
