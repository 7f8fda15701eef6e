#include "simulation/stories/Missions.h"

#include "platform/core/Unbuilt.h"

void Missions::PreloadMissions() {
    UNBUILT;
}
void Missions::ReloadMissions(bool weekRefresh) {
    UNBUILT;
}
void Missions::SetProgressByObjective(std::string_view objective, std::int64_t progress) {
    UNBUILT;
}
void Missions::SetProgress(std::int64_t progress, DAO::Mission& mission) {
    UNBUILT;
}
bool Missions::ClaimMission(DAO::Mission& mission) {
    return UNBUILT;
}
void Missions::CheckHouseChange() {
    UNBUILT;
}
