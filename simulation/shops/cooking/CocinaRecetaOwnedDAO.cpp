#include "simulation/shops/cooking/CocinaRecetaOwnedDAO.h"

#include "platform/core/Unbuilt.h"

void CocinaRecetaOwnedDAO::AddPurchasedReceta(std::int64_t id, PuchaseState state, bool borrowed) {
    UNBUILT;
}
void CocinaRecetaOwnedDAO::SetRecetaOwnedState(std::int64_t id, PuchaseState state) {
    UNBUILT;
}
PuchaseState CocinaRecetaOwnedDAO::isRecetaOwned(std::int64_t id) {
    return UNBUILT;
}
CocinaRecetaOwnedDAO::Owneds CocinaRecetaOwnedDAO::GetRecetasOwned() {
    // All but NotOwned.
    return UNBUILT;
}
CocinaRecetaOwnedDAO::Owneds CocinaRecetaOwnedDAO::GetRecetasOwned(PuchaseState state) {
    return UNBUILT;
}
bool CocinaRecetaOwnedDAO::IsUsedByActiveStory(std::int64_t id) {
    return UNBUILT;
}
void CocinaRecetaOwnedDAO::FreeBorrowedReceta(std::int64_t id) {
    // As FreeBorrowedGame, but never one that the player invented.
    UNBUILT;
}
int CocinaRecetaOwnedDAO::FreeRecetasSpace() {
    return UNBUILT;
}
