#include "characters/people/relations/FriendData.h"

#include "platform/core/Unbuilt.h"

void FriendData::InitFriendsAll() {
    UNBUILT;
}
DAO::Friend_data* FriendData::NewFriendData(std::int64_t) {
    return UNBUILT;
}
void FriendData::CreateInitialRelations() {
    UNBUILT;
}
void FriendData::CreateRandomRelations(int, EFriendRelation) {
    UNBUILT;
}
float FriendData::GetNextLevel(const DAO::Friend_data&) {
    return UNBUILT;
}
bool FriendData::IncreaseLevel(DAO::Friend_data&, float, bool) {
    return UNBUILT;
}
void FriendData::IncreaseRelation(DAO::Friend_data&, bool) {
    UNBUILT;
}
void FriendData::DecreaseRelation(DAO::Friend_data&) {
    UNBUILT;
}
void FriendData::DecrementRelationLevel(DAO::Friend_data*, float) {
    UNBUILT;
}
void FriendData::BreakRelation(DAO::Friend_data&, EFriendRelation) {
    UNBUILT;
}
void FriendData::BreakMarriedBecauseAlreadyMarriedOther(DAO::Friend_data&) {
    UNBUILT;
}
void FriendData::DailyDecreaseRelation() {
    UNBUILT;
}
FriendData::Friends FriendData::FindFriends() {
    return UNBUILT;
}
FriendData::Friends FriendData::FindFriends(EFriendRelation) {
    return UNBUILT;
}
FriendData::Friends FriendData::FindPartners() {
    return UNBUILT;
}
FriendData::Friends FriendData::FindEqualOrBetterThan(EFriendRelation) {
    return UNBUILT;
}
DAO::Friend_data* FriendData::GetByVidstar(std::int64_t) {
    return UNBUILT;
}
DAO::Friend_data* FriendData::GetRandomFriend() {
    return UNBUILT;
}
DAO::Friend_data* FriendData::GetRandomKnown(std::int64_t) {
    return UNBUILT;
}
DAO::Friend_data* FriendData::GetRandomKnownOrders() {
    return UNBUILT;
}
DAO::Friend_data* FriendData::GetRandomGoodFriend() {
    return UNBUILT;
}
std::string FriendData::GetName(const DAO::Friend_data&) {
    return UNBUILT;
}
const FriendData::Friends& FriendData::FriendsALL() {
    static const Friends none;
    UNBUILT;
    return none;
}
