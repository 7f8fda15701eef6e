#include "simulation/shops/fashion/ModaSetOwnedDAO.h"

#include "platform/core/Unbuilt.h"

void ModaSetOwnedDAO::AddPurchasedSet(std::int64_t id, PuchaseState state, bool borrowed) {
    UNBUILT;
}
void ModaSetOwnedDAO::SetSetOwnedState(std::int64_t id, PuchaseState state) {
    UNBUILT;
}
PuchaseState ModaSetOwnedDAO::isSetOwned(std::int64_t id) {
    return UNBUILT;
}
ModaSetOwnedDAO::Owneds ModaSetOwnedDAO::GetSetsOwned() {
    return UNBUILT;
}
ModaSetOwnedDAO::Owneds ModaSetOwnedDAO::GetSetsOwned(PuchaseState state) {
    return UNBUILT;
}
int ModaSetOwnedDAO::GetSetsOwnedCount() {
    // Purchased ones, without lent ones that no story needs.
    return UNBUILT;
}
bool ModaSetOwnedDAO::IsUsedByActiveStory(std::int64_t id) {
    return UNBUILT;
}
void ModaSetOwnedDAO::FreeBorrowedSet(std::int64_t id) {
    // As FreeBorrowedGame.
    UNBUILT;
}
int ModaSetOwnedDAO::FreeSetsSpace() {
    return UNBUILT;
}
