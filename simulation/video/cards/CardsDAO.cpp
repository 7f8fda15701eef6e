#include "simulation/video/cards/CardsDAO.h"

#include "platform/core/Unbuilt.h"

CardsDAO::Cards CardsDAO::actionCards;
CardsDAO::Owned CardsDAO::actionCardsOwneds;
int CardsDAO::cards_unread;

void CardsDAO::SituationModifier::setSituationModifierValues(const DAO::Situation_card& situation,
                                                             int which) {
    UNBUILT;
}
std::int64_t CardsDAO::SituationModifier::CalculateSkillModified(std::int64_t points) const {
    return UNBUILT;
}
std::string CardsDAO::GetCardName(std::int64_t id) {
    return UNBUILT;
}
std::string CardsDAO::GetSituationName(std::int64_t id) {
    return UNBUILT;
}
DAO::Link<const DAO::Situation_card> CardsDAO::ChooseSituationCard(VideoType videoType, int userLevel,
                                                                   ChannelType channel, CardSection section,
                                                                   int filter, bool first, const Ids& used) {
    return UNBUILT;
}
bool CardsDAO::isSituationDiscovered(std::int64_t id) {
    return UNBUILT;
}
void CardsDAO::discoverSituation(std::int64_t id) {
    UNBUILT;
}
CardsDAO::Cards CardsDAO::getOwnedCardsSelection(CardSection section, ChannelType channel, int level,
                                                 const Ids& excluded) {
    return UNBUILT;
}
CardsDAO::Card CardsDAO::getRandomOwnedCard(CardSection section, std::int64_t id_savegame,
                                            ChannelType channel, int level, const Ids& dealt,
                                            const Ids& used) {
    return UNBUILT;
}
CardsDAO::Card CardsDAO::getRandomFriendCard(CardSection section, std::int64_t id_savegame,
                                             ChannelType channel, int friendLevel, const Ids& dealt,
                                             const Ids& used) {
    return UNBUILT;
}
CardsDAO::Cards CardsDAO::getNewCardsIfAvailable(std::int64_t id_savegame, std::int64_t level, int count) {
    return UNBUILT;
}
CardsDAO::Cards CardsDAO::getNewCardsIfAvailableInYourLevel(std::int64_t id_savegame, std::int64_t level,
                                                            int count) {
    return UNBUILT;
}
bool CardsDAO::enoughtToBuyCards() {
    return UNBUILT;
}
bool CardsDAO::enoughtToBuyCardsInThisLevel(int level) {
    return UNBUILT;
}
void CardsDAO::InitUnread() {
    UNBUILT;
}
bool CardsDAO::BuyCard(const DAO::Action_card& card) {
    return UNBUILT;
}
void CardsDAO::rewardCard(std::int64_t id_savegame, std::int64_t id_card, bool hasAdvise, bool createActive) {
    UNBUILT;
}
void CardsDAO::createDefaultCards(ChannelType channel, std::int64_t id_savegame) {
    UNBUILT;
}
void CardsDAO::markCardAsRead(DAO::Action_card_owned& owned) {
    UNBUILT;
}
CardsDAO::Owned CardsDAO::GetUnreadCards() {
    return UNBUILT;
}
const CardsDAO::Cards& CardsDAO::InitializeCards() {
    UNBUILT;
    static CardsDAO::Cards none;
    return none;
}
const CardsDAO::Owned& CardsDAO::InitializeOwneds() {
    UNBUILT;
    static CardsDAO::Owned none;
    return none;
}
DAO::Link<DAO::Action_card_owned> CardsDAO::GetIfCardOwned(const DAO::Action_card& card) {
    return UNBUILT;
}
DAO::Link<DAO::Action_card_owned> CardsDAO::GetIfCardOwnedID(std::int64_t id_card) {
    return UNBUILT;
}
void CardsDAO::checkActiveCards() {
    UNBUILT;
}
int CardsDAO::GetNumCardsActiveSection(CardSection section, std::int64_t id_savegame) {
    return UNBUILT;
}
void CardsDAO::changeActiveRandomCardsSection(bool newactive, CardSection section, int num,
                                              std::int64_t id_savegame) {
    UNBUILT;
}
int CardsDAO::GetNumCardsActive() {
    return UNBUILT;
}
std::int64_t CardsDAO::GetCardsActiveEnergyCost() {
    return UNBUILT;
}
int CardsDAO::GetNumCardsOnLevel(std::int64_t level) {
    return UNBUILT;
}
std::int64_t CardsDAO::GetBestSkillScore(int level, int clips) {
    return UNBUILT;
}
void CardsDAO::checkFullCardsAchievement() {
    UNBUILT;
}
