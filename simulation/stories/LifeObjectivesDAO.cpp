#include "simulation/stories/LifeObjectivesDAO.h"

#include "platform/core/Unbuilt.h"

void LifeObjectivesDAO::Init() {
    UNBUILT;
}
void LifeObjectivesDAO::RechargeMyData() {
    UNBUILT;
}
void LifeObjectivesDAO::CheckObjective(std::string_view rel) {
    UNBUILT;
}
void LifeObjectivesDAO::CheckObjective(std::string_view rel, float quant) {
    UNBUILT;
}
void LifeObjectivesDAO::SetValueObjective(std::string_view rel, float quant) {
    UNBUILT;
}
void LifeObjectivesDAO::ClaimReward(std::string_view rel) {
    UNBUILT;
}
LifeObjectivesDAO::Objective LifeObjectivesDAO::GetObjective(std::string_view rel) const {
    return UNBUILT;
}
DAO::Link<DAO::Life_objective_count> LifeObjectivesDAO::GetObjectiveCount(std::string_view rel) const {
    return UNBUILT;
}
int LifeObjectivesDAO::GetObjectiveTier(std::string_view rel) const {
    return UNBUILT;
}
float LifeObjectivesDAO::GetBestProgressOfObjectiveCount(std::string_view key) const {
    return UNBUILT;
}
bool LifeObjectivesDAO::areAllTiersCompleted(std::string_view rel) const {
    return UNBUILT;
}
float LifeObjectivesDAO::GetObjectivePercentage(std::string_view rel) const {
    return UNBUILT;
}
int LifeObjectivesDAO::getMilestone(const DAO::Mission_life_data& objective) const {
    return UNBUILT;
}
int LifeObjectivesDAO::getReward(const DAO::Mission_life_data& objective) const {
    return UNBUILT;
}
bool LifeObjectivesDAO::CheckAllObjectivesCompleted() const {
    return UNBUILT;
}
float LifeObjectivesDAO::CalculatePerkReward() const {
    return UNBUILT;
}
float LifeObjectivesDAO::GetPerkreward(bool isGood) {
    return UNBUILT;
}
void LifeObjectivesDAO::InternalUpdateValueObjective(std::string_view rel, float quant, bool overrideResult) {
    UNBUILT;
}
