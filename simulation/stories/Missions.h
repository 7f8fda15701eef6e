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

    void PreloadMissions();                                  // draws what is missing
    void ReloadMissions(bool weekRefresh);                   // a new week has new ones
    void TellWhatEndsBefore(float day);                      // to whoever goes to bed
    bool SetProgressByObjective(std::string_view objective,  // one of MissionObjectives
                                std::int64_t progress);      // false: nobody asks for it
    void CountTutorial();  // for the first ones: what the player did before there were any
    void SetProgress(std::int64_t progress, DAO::Mission& mission);
    void CheckHouseChange();
    void ExchangeTooDear();  // when the story begins to ask for the money that they need
};
