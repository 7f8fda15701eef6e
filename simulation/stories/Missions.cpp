#include "simulation/stories/Missions.h"

#include "platform/core/Unbuilt.h"

void Missions::ReloadMissions(bool weekRefresh) {
    UNBUILT;
}
void Missions::SetProgressByObjective(std::string_view objective, std::int64_t progress) {
    UNBUILT;
}
void Missions::CheckHouseChange() {
    UNBUILT;
}
