#include "simulation/stories/MissionDAO.h"

#include "platform/core/Unbuilt.h"

MissionDAO::Datas MissionDAO::_missionDatas;

void MissionDAO::Reset() {
    UNBUILT;
}
MissionDAO::Datas MissionDAO::GetAll() {
    return UNBUILT;
}
const MissionDAO::Datas& MissionDAO::AllMissionDatas() {
    UNBUILT;
    return _missionDatas;
}
MissionDAO::Datas MissionDAO::HouseMisionDatas(int house) {
    return UNBUILT;
}
MissionDAO::Data MissionDAO::GetMissionData(std::int64_t id) {
    return UNBUILT;
}
MissionDAO::Missions MissionDAO::GetActiveMissions() {
    return UNBUILT;
}
MissionDAO::Missions MissionDAO::GetCompleteMissions() {
    return UNBUILT;
}
MissionDAO::Datas MissionDAO::GetActiveMissionDatas() {
    return UNBUILT;
}
MissionDAO::Datas MissionDAO::GetCompleteMissionDatas() {
    return UNBUILT;
}
MissionDAO::Mission MissionDAO::GetMission(std::int64_t id) {
    return UNBUILT;
}
MissionDAO::Mission MissionDAO::GetCompleteMission(std::int64_t id) {
    return UNBUILT;
}
MissionDAO::Pair MissionDAO::GetActiveMission() {
    return UNBUILT;
}
MissionDAO::Mission MissionDAO::GetActiveMissionByType(std::int64_t type) {
    return UNBUILT;
}
std::vector<std::int64_t> MissionDAO::GetIdMissionFromObjectiveString(std::string_view objective) {
    return UNBUILT;
}
MissionDAO::Data MissionDAO::GetRandomMission(const DAO::Mission* main) {
    return UNBUILT;
}
MissionDAO::Mission MissionDAO::CreateMissionFromData(const DAO::Mission_data* data) {
    return UNBUILT;
}
void MissionDAO::SetProgress(std::int64_t id, std::int64_t progress) {
    UNBUILT;
}
void MissionDAO::SetExtraProgress(std::int64_t id, std::int64_t progress) {
    UNBUILT;
}
void MissionDAO::SetProgressByObjective(std::string_view objective, std::int64_t progress) {
    UNBUILT;
}
bool MissionDAO::CheckIfCompleted(std::int64_t id) {
    return UNBUILT;
}
void MissionDAO::SetClaimed(std::int64_t id) {
    UNBUILT;
}
bool MissionDAO::ClaimMission(DAO::Mission& mission) {
    return UNBUILT;
}
bool MissionDAO::ClaimMission(std::int64_t id) {
    return UNBUILT;
}
int MissionDAO::GetReward_XP(const DAO::Mission* mission) {
    return UNBUILT;
}
int MissionDAO::GetReward_Personality(const DAO::Mission* mission) {
    return UNBUILT;
}
int MissionDAO::GetReward_Money(const DAO::Mission* mission) {
    return UNBUILT;
}
