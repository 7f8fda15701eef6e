#include "simulation/vidstar/TalentTreeController.h"

#include "platform/core/Unbuilt.h"
#include "simulation/vidstar/TalentTree.h"

void TalentTreeController::loadTalents(ChannelType channelType) {
    UNBUILT;
}
std::vector<const DAO::Talent_tree*> TalentTreeController::getChannelTalents() {
    return UNBUILT;
}
void TalentTreeController::OnLevelUp() {
    UNBUILT;
}
int TalentTreeController::getMeRank(int talentId) const {
    return UNBUILT;
}
std::string TalentTreeController::getConditionsAsString(const Talent& talent) const {
    return UNBUILT;
}
bool TalentTreeController::rankUp(int talentId, bool forced) {
    return UNBUILT;
}
std::vector<int> TalentTreeController::getIdConditions(std::string_view text) {
    return UNBUILT;
}

TalentTreeController::TalentTreeController() = default;
TalentTreeController::~TalentTreeController() = default;
