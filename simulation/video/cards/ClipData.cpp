#include "simulation/video/cards/ClipData.h"

#include "platform/core/Unbuilt.h"

ClipData::ClipData(const DAO::Action_card* card, std::shared_ptr<platform::Picture> texture, int cost,
                   Modifier modifier1, Modifier modifier2) {
    UNBUILT;
}
std::string ClipData::getConfigString(CardsDAO::CardSection section, bool is_in) {
    return UNBUILT;
}
std::string ClipData::getConfigString2Slots() {
    return UNBUILT;
}
std::string ClipData::getTutorialString(int index) {
    return UNBUILT;
}
bool ClipData::HasMatchModifier(const Modifier& modifier) const {
    return UNBUILT;
}
bool ClipData::HasMatch() const {
    return UNBUILT;
}
void ClipData::ApplyModifier(const Modifier& modifier) {
    UNBUILT;
}
void ClipData::ApplyBonus() {
    UNBUILT;
}
int ClipData::getStartingClipPoints() {
    return UNBUILT;
}
int ClipData::getCombinationPoints(ClipData& next) {
    return UNBUILT;
}
int ClipData::getEndingClipPoints() {
    return UNBUILT;
}
