// Small tasks with a reward: those that the player has, and those that can come.
#pragma once
#include <cstdint>
#include <string_view>
#include <vector>

#include "data/Link.h"
#include "simulation/stories/MissionObjectives.h"

namespace DAO {
struct Mission;
struct Mission_data;
}  // namespace DAO

class MissionDAO : public MissionObjectives {
public:
    using Mission = DAO::Link<DAO::Mission>;
    using Data = DAO::Link<const DAO::Mission_data>;
    using Missions = std::vector<DAO::Mission*>;
    using Datas = std::vector<const DAO::Mission_data*>;
    struct Pair {
        Mission main, secondary;
    };

    static void Reset();  // another game begins

    static Datas GetAll();
    static const Datas& AllMissionDatas();  // the same, read once
    static Datas HouseMisionDatas(int house);
    static Data GetMissionData(std::int64_t id);

    static Missions GetActiveMissions();
    static Missions GetCompleteMissions();
    static Datas GetActiveMissionDatas();  // of those missions, in the same order
    static Datas GetCompleteMissionDatas();
    static Mission GetMission(std::int64_t id);
    static Mission GetCompleteMission(std::int64_t id);
    static Pair GetActiveMission();
    static Mission GetActiveMissionByType(std::int64_t type);
    static std::vector<std::int64_t> GetIdMissionFromObjectiveString(std::string_view objective);

    static Data GetRandomMission(const DAO::Mission* main);  // beside `main`, if there is one
    static Mission CreateMissionFromData(const DAO::Mission_data* data);

    static void SetProgress(std::int64_t id, std::int64_t progress);  // adds
    static void SetExtraProgress(std::int64_t id, std::int64_t progress);
    static void SetProgressByObjective(std::string_view objective, std::int64_t progress);
    static bool CheckIfCompleted(std::int64_t id);
    static void SetClaimed(std::int64_t id);
    static bool ClaimMission(DAO::Mission& mission);  // pays the reward
    static bool ClaimMission(std::int64_t id);

    static int GetReward_XP(const DAO::Mission* mission);
    static int GetReward_Personality(const DAO::Mission* mission);
    static int GetReward_Money(const DAO::Mission* mission);

private:
    static Datas _missionDatas;
};
