#include "simulation/market/DecorationDAO.h"

#include "platform/core/Unbuilt.h"

DAO::Link<const DAO::Decoration_item> DecorationDAO::GetItem(std::int64_t id) {
    return UNBUILT;
}
std::string DecorationDAO::GetItemName(const DAO::Decoration_item& item) {
    return UNBUILT;
}
DecorationDAO::Items DecorationDAO::GetItems() {
    return UNBUILT;
}
DecorationDAO::Items DecorationDAO::GetAllItemsFromHouse() {
    return UNBUILT;
}
DecorationDAO::Items DecorationDAO::GetOnlyItemsFromHouse(int house) {
    return UNBUILT;
}
DecorationDAO::Items DecorationDAO::GetAllWithLocation(int buyLocation, int house) {
    return UNBUILT;
}
DecorationDAO::Items DecorationDAO::GetAllNonSeasonNonOwnedItems() {
    return UNBUILT;
}
DAO::Link<const DAO::Decoration_item> DecorationDAO::GetRandomDecorationItemNotOwned() {
    return UNBUILT;
}
DecorationDAO::Owned DecorationDAO::GetOwned() {
    return UNBUILT;
}
DecorationDAO::Owned DecorationDAO::GetOwnedPurchased() {
    return UNBUILT;
}
DecorationDAO::Items DecorationDAO::GetItemsOwned() {
    return UNBUILT;
}
void DecorationDAO::AddOwned(std::int64_t id, PuchaseState state) {
    UNBUILT;
}
void DecorationDAO::SetDecoState(std::int64_t id, PuchaseState state) {
    UNBUILT;
}
void DecorationDAO::RemoveDecoration(std::int64_t id) {
    UNBUILT;
}
