#include "simulation/vidstar/TalentTree.h"

#include "platform/core/Unbuilt.h"

void TalentTree::InitializeTalents(const std::vector<const DAO::Talent_tree*>& rows, const Owned& owned) {
    UNBUILT;
}
bool TalentTree::checkAvailability(int id) const {
    return UNBUILT;
}
void TalentTree::UpdateAutomaticTalents(const Owned& owned) {
    UNBUILT;
}
bool TalentTree::rankUp(int id, int rank) {
    return UNBUILT;
}
int TalentTree::getValue(TalentType type) const {
    return UNBUILT;
}
bool TalentTree::GetUnlockedValue(TalentType type) const {
    return UNBUILT;
}
bool TalentTree::GetAnyUnlockedValues(std::span<const TalentType> types) const {
    return UNBUILT;
}
bool TalentTree::GetAllUnlockedValues(std::span<const TalentType> types) const {
    return UNBUILT;
}
int TalentTree::GetUnlockedTalentsAmount(ChannelType type) const {
    return UNBUILT;
}
