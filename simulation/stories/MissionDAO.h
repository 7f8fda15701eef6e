// Small tasks with a reward: those that the player has, and those that can come (MissionDraw.cpp).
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

    static Datas HouseMisionDatas(int house);  // that suit the channel
    static Data GetMissionData(std::int64_t id);

    static Missions GetActiveMissions();
    static Missions GetCompleteMissions();  // and paid
    static Pair GetActiveMission();
    static std::vector<std::int64_t> GetIdMissionFromObjectiveString(std::string_view objective);

    static int DayOfNewGoals();                              // the next Friday
    static Data GetRandomMission(const DAO::Mission* main);  // beside `main`, if there is one
    static Mission CreateMissionFromData(const DAO::Mission_data* data);

    static std::int64_t GetTarget(const DAO::Mission& mission);
    static void SetProgress(std::int64_t id, std::int64_t progress);  // adds
    static bool ClaimMission(DAO::Mission& mission);  // pays the reward; one that isn't done is deleted
    static bool ClaimMission(std::int64_t id);
    static void ClaimUnpaid();  // those that are done, but whose banner never came

    static int GetReward_XP(const DAO::Mission* mission);
    static int GetReward_Personality(const DAO::Mission* mission);
    static int GetReward_Money(const DAO::Mission* mission);
};
