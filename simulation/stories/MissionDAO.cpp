#include "simulation/stories/MissionDAO.h"

#include "data/DAOExcel.h"
#include "data/InOrderOfAge.h"
#include "data/tables/Mission.h"
#include "data/tables/Mission_data.h"
#include "services/interface/Ui.h"
#include "services/messages/EventMessagingManager.h"
#include "services/messages/Messages.h"
#include "simulation/engine/Engine.h"
#include "simulation/stories/Missions.h"
#include "simulation/stories/Reward.h"

using DAO::DAOExcel;

namespace {

constexpr std::int64_t retiredMission = 27;  // old saves may still hold it

MissionDAO::Missions Those(bool completed, bool claimed) {
    DAOExcel::Mission->DeleteData([](const DAO::Mission& row) { return row.Id_mission == retiredMission; });
    const int house = Engine::Get()->current_house;
    return DAO::InOrderOfAge(*DAOExcel::Mission, [=](const DAO::Mission& row) {
        if (row.Id_savegame != Engine::GetSavegame() || row.Completed != completed || row.Claimed != claimed)
            return false;
        const MissionDAO::Data data = MissionDAO::GetMissionData(row.Id_mission);
        return data && data->House_req <= house;
    });
}

}  // namespace

MissionDAO::Data MissionDAO::GetMissionData(std::int64_t id) {
    return DAOExcel::Mission_data->getByid(id);
}

MissionDAO::Missions MissionDAO::GetActiveMissions() {
    return Those(false, false);
}

MissionDAO::Missions MissionDAO::GetCompleteMissions() {
    return Those(true, true);
}

MissionDAO::Pair MissionDAO::GetActiveMission() {
    const Missions open = GetActiveMissions();
    if (open.empty()) return {};
    if (GetMissionData(open[0]->Id_mission)->Objective == MIS_GO_SCHOOL &&
        Engine::Get()->current_house != 0) {
        open[0]->Completed = open[0]->Claimed = 1;  // school ended with the first house
        return GetActiveMission();
    }
    return {open[0], open.size() > 1 ? open[1] : nullptr};
}

std::vector<std::int64_t> MissionDAO::GetIdMissionFromObjectiveString(std::string_view objective) {
    std::vector<std::int64_t> ids;
    for (const DAO::Mission* mission : GetActiveMissions())
        if (GetMissionData(mission->Id_mission)->Objective == objective) ids.push_back(mission->Id);
    return ids;
}

// ---- Progress and pay

std::int64_t MissionDAO::GetTarget(const DAO::Mission& mission) {
    return mission.Milestone ? mission.Milestone : GetMissionData(mission.Id_mission)->Value_min;
}

void MissionDAO::SetProgress(std::int64_t id, std::int64_t progress) {
    const Mission mission = DAOExcel::Mission->getByid(id);
    if (!mission) return;
    mission->Progress += progress;
    if (mission->Progress < GetTarget(*mission)) return;
    mission->Completed = 1;
    Ui::ShowMissionComplete(
        GetMissionData(mission->Id_mission)->Objective + "_title", true,
        [id, engine = Engine::Get()] {
            if (engine) ClaimMission(id);
        },
        "_mission_completed");
    EventMessagingManager::TriggerEvent(EventMissionComplete(mission->Id_mission));
}

bool MissionDAO::ClaimMission(DAO::Mission& mission) {
    if (mission.Claimed == 1) return false;
    if (mission.Progress < GetTarget(mission)) {
        mission.Delete();
        return false;
    }
    mission.Claimed = 1;
    Reward{GetReward_XP(&mission), GetReward_Personality(&mission), GetReward_Money(&mission)}.Give();
    return true;
}

bool MissionDAO::ClaimMission(std::int64_t id) {
    const Mission mission = DAOExcel::Mission->getByid(id);
    return mission && ClaimMission(*mission);
}

void MissionDAO::ClaimUnpaid() {
    for (DAO::Mission* mission : Those(true, false)) ClaimMission(*mission);
}

int MissionDAO::GetReward_XP(const DAO::Mission* mission) {
    const Data data = mission ? GetMissionData(mission->Id_mission) : nullptr;
    return data ? int(GetTarget(*mission) * data->Reward_mult_xp) : 0;
}

int MissionDAO::GetReward_Personality(const DAO::Mission* mission) {
    const Data data = mission ? GetMissionData(mission->Id_mission) : nullptr;
    return data ? int(GetTarget(*mission) * data->Reward_mult_personality) : 0;
}

int MissionDAO::GetReward_Money(const DAO::Mission* mission) {
    const Data data = mission ? GetMissionData(mission->Id_mission) : nullptr;
    return data ? int(data->Rewardcash) : 0;
}
