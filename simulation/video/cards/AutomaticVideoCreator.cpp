#include "simulation/video/cards/AutomaticVideoCreator.h"

#include "platform/core/Unbuilt.h"

AutomaticVideoCreator::AutomaticVideoCreator(VideoMaker& video) : videoMaker(video) {
    UNBUILT;
}
CardsDAO::CardSection AutomaticVideoCreator::getCurrentSection(int n) const {
    return UNBUILT;
}
CardsDAO::CardSection AutomaticVideoCreator::getCurrentSection() const {
    return UNBUILT;
}
void AutomaticVideoCreator::LoadNewCard(CardsDAO::CardSection section, bool fromFriend, int position) {
    UNBUILT;
}
bool AutomaticVideoCreator::CardItemSelected(const DAO::Action_card& card) {
    return UNBUILT;
}
AutomaticVideoCreator::Clip AutomaticVideoCreator::CreateClip(const DAO::Action_card& card) {
    return UNBUILT;
}
CardsDAO::Ids AutomaticVideoCreator::ListCurrentCards() const {
    return UNBUILT;
}
float AutomaticVideoCreator::addGamePerc(float value, std::int64_t percent) {
    return UNBUILT;
}
