#include "simulation/shops/TechnologyDAO.h"

#include "platform/core/Unbuilt.h"

const TechnologyDAO::Items& TechnologyDAO::GetAll() {
    UNBUILT;
    static TechnologyDAO::Items none;
    return none;
}
TechnologyDAO::Item TechnologyDAO::GetTechById(std::int64_t id) {
    return UNBUILT;
}
TechnologyDAO::Items TechnologyDAO::GetItemsByModelLevel(int level) {
    return UNBUILT;
}
TechnologyDAO::Item TechnologyDAO::GetMobile(EMobiles mobile) {
    return UNBUILT;
}
TechnologyDAO::Items TechnologyDAO::GetActiveMobiles() {
    // All phones, without those of level 1, 2 and 3 whose maker the story hasn't brought yet:
    // CanAccessBlackBerry, CanAccessIPhone, CanAccessSamsung of Narrativa.
    return UNBUILT;
}
TechnologyDAO::Items TechnologyDAO::GetActiveCromas() {
    // Model CROMA with Num_house up to the current house.
    return UNBUILT;
}
std::string TechnologyDAO::GetItemName(const DAO::Technology_item& item) {
    // The text "pc_" + the TYPE in small letters + "_name_" + (Model_level + 1).
    return UNBUILT;
}
std::shared_ptr<platform::Picture> TechnologyDAO::GetItemSprite(const DAO::Technology_item& item) {
    return UNBUILT;
}
float TechnologyDAO::GetTechPrice(const DAO::Technology_item& item) {
    // Price * (1 + the shop price perk - the talent OffPrice / 100). A phone of level 1 or 2 costs
    // Blackberry_PresentationDiscount or IPhone_PresentationDiscount less while the story grants it.
    // Never below 0. While a scene loads: Price.
    return UNBUILT;
}
TechnologyDAO::Owneds TechnologyDAO::GetAllOwneds() {
    return UNBUILT;
}
TechnologyDAO::Owned TechnologyDAO::GetTechOwned(std::int64_t id) {
    return UNBUILT;
}
TechnologyDAO::Item TechnologyDAO::GetItemTypeOwned(std::int64_t id_group, TYPE type) {
    // The first item, in the order of the table, of that Model with an Active row of that group.
    return UNBUILT;
}
TechnologyDAO::Items TechnologyDAO::GetItemsOwneds(std::int64_t group) {
    // What is active in the group and the active green screens of all groups, one for each Model, in its
    // order. Where there are two, the higher level becomes the active one.
    return UNBUILT;
}
TechnologyDAO::Item TechnologyDAO::getMonitorActive(std::int64_t group) {
    return UNBUILT;
}
std::int64_t TechnologyDAO::GetPCGroupOwned(std::int64_t group) {
    // Reward_rendering of all that is active in the group, with the green screens of all groups.
    return UNBUILT;
}
int TechnologyDAO::GetNumIdGroups() {
    // The highest Id_group + 1; 0 without any.
    return UNBUILT;
}
bool TechnologyDAO::HasAnyPcComplete() {
    // A group with each of the parts that a computer needs.
    return UNBUILT;
}
bool TechnologyDAO::IsMobileOwned(EMobiles mobile) {
    // A Purchased row of a phone with that Model_level.
    return UNBUILT;
}
void TechnologyDAO::AddPurchaseTech(const DAO::Technology_item& item, std::int64_t group,
                                    bool alreadyAtHome) {
    // A new row, Delivering and not active; Purchased and active if it is at home already. Phones and
    // green screens only in group 0. A phone unlocks the achievement of smartphones.
    UNBUILT;
}
void TechnologyDAO::AddPurchaseBasicPC(std::int64_t group) {
    // Every part of the basic computer, already at home.
    UNBUILT;
}
void TechnologyDAO::SetTechOwnedState(std::int64_t id, PuchaseState state, std::int64_t group) {
    UNBUILT;
}
void TechnologyDAO::SetActive(const DAO::Technology_item& item, std::int64_t group) {
    // The only active one of its Model in the group.
    UNBUILT;
}
void TechnologyDAO::SetHighestModelLevelActive() {
    // In the highest group that the player owns.
    UNBUILT;
}
void TechnologyDAO::CheckMobileStatus() {
    // OnConfigureMobileEvent of Narrativa with the best phone: Samsung, else iPhone, else the others.
    UNBUILT;
}
TechnologyDAO::Owned TechnologyDAO::GetTechHasMom() {
    return UNBUILT;
}
void TechnologyDAO::SetHasMom(bool flag, std::int64_t technologyID, std::int64_t groupID) {
    UNBUILT;
}
