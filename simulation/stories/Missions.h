// The two missions of the week. `missions` of Engine.
#pragma once
#include <cstdint>
#include <string_view>

#include "data/Link.h"

namespace DAO {
struct Mission;
}

class Missions {
public:
    DAO::Link<DAO::Mission> activeMission, secondaryMission;

    void PreloadMissions();                 // draws what is missing
    void ReloadMissions(bool weekRefresh);  // a new week has new ones
    void SetProgressByObjective(std::string_view objective, std::int64_t progress);  // MissionObjectives
    void SetProgress(std::int64_t progress, DAO::Mission& mission);
    void CheckHouseChange();
};
