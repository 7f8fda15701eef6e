#include "simulation/market/Collaborators.h"

#include "platform/core/Unbuilt.h"

void Collaborators::Init() {
    UNBUILT;
}
platform::Routine Collaborators::InitCollaboratorsAsync() {
    return UNBUILT;
}
void Collaborators::UpdateDay(float current_day, int house) {
    UNBUILT;
}
void Collaborators::UpdateWeek(int week, int house) {
    UNBUILT;
}
int Collaborators::Max() const {
    return UNBUILT;
}
bool Collaborators::CanHireMorecollaborators() const {
    return UNBUILT;
}
bool Collaborators::IsCollaborator(std::int64_t vidstarID) const {
    return UNBUILT;
}
platform::Ref<VidstarController> Collaborators::Get(std::int64_t vidstarID) const {
    return UNBUILT;
}
DAO::Link<DAO::Collaborator_contract> Collaborators::GetContract(std::int64_t vidstarID) const {
    return UNBUILT;
}
DAO::Link<DAO::Collaborator_contract> Collaborators::NewContract(std::int64_t vidstarID, float duration,
                                                                 float salary) {
    return UNBUILT;
}
void Collaborators::EndContract(std::int64_t vidstarID) {
    UNBUILT;
}
void Collaborators::SendToVacation(VidstarController& vidstar) {
    UNBUILT;
}
bool Collaborators::IsHaterBlocked(std::int64_t vidstarID) const {
    return UNBUILT;
}
float Collaborators::GetCollaboratorSalary(std::int64_t vidstarID) const {
    return UNBUILT;
}
float Collaborators::CalculateSalaryLevel(const VidstarController& vidstar) const {
    return UNBUILT;
}
float Collaborators::CalculateSalaryLevel(const VidstarController& vidstar, Mood mood) const {
    return UNBUILT;
}
float Collaborators::GetMoneyFirecollaborator(const VidstarController& vidstar) const {
    return UNBUILT;
}
int Collaborators::GetMaxcontractDuration(Mood mood) const {
    return UNBUILT;
}
Collaborators::Mood Collaborators::GetCollaboratorMood(std::int64_t vidstarID) const {
    return UNBUILT;
}
std::string Collaborators::GetMoodLiteral(const VidstarController& vidstar) const {
    return UNBUILT;
}
Collaborators::Picture Collaborators::GetMoodSpriteByID(std::int64_t vidstarID,
                                                        std::span<const Picture> pictures) const {
    return UNBUILT;
}
Collaborators::Picture Collaborators::GetMoodColor(const VidstarController& vidstar,
                                                   std::span<const Picture> pictures) const {
    return UNBUILT;
}
int Collaborators::GetPercentageSkillChange(std::int64_t vidstarID) const {
    return UNBUILT;
}
void Collaborators::UpgradeCollaboratorRelation(std::int64_t vidstarID) {
    UNBUILT;
}
void Collaborators::DecreaseCollaboratorRelation(std::int64_t vidstarID) {
    UNBUILT;
}
DAO::Link<const DAO::Collaborator_performance_feedback> Collaborators::GetPerformanceFeedback(
    int level) const {
    return UNBUILT;
}
