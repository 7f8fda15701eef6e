// The missions of the week. `missions` of Engine.
#pragma once
#include <cstdint>
#include <string_view>

class Missions {
public:
    void ReloadMissions(bool weekRefresh);
    void SetProgressByObjective(std::string_view objective, std::int64_t progress);
    void CheckHouseChange();
};
