#include "simulation/shops/gaming/GamingGamesOwnedDAO.h"

#include "platform/core/Unbuilt.h"

void GamingGamesOwnedDAO::AddPurchasedGame(std::int64_t id, PuchaseState state, bool borrowed) {
    UNBUILT;
}
void GamingGamesOwnedDAO::setGameOwnedState(std::int64_t id, PuchaseState state) {
    UNBUILT;
}
PuchaseState GamingGamesOwnedDAO::isGameOwned(std::int64_t id) {
    return UNBUILT;
}
GamingGamesOwnedDAO::Owneds GamingGamesOwnedDAO::GetGamesOwned() {
    // All but NotOwned.
    return UNBUILT;
}
GamingGamesOwnedDAO::Owneds GamingGamesOwnedDAO::GetGamesOwned(PuchaseState state) {
    return UNBUILT;
}
bool GamingGamesOwnedDAO::HasGameForConsole(std::int64_t platform) {
    return UNBUILT;
}
bool GamingGamesOwnedDAO::IsUsedByActiveStory(std::int64_t id) {
    return UNBUILT;
}
void GamingGamesOwnedDAO::RemoveGame(std::int64_t id) {
    // Its rows go, and the shelf is filled anew.
    UNBUILT;
}
void GamingGamesOwnedDAO::FreeBorrowedGame(std::int64_t id) {
    // Nothing while a video about it is in work (not Ended, Reward, Finish, Canceled) or a story needs
    // it. Else its first row goes if it is lent.
    UNBUILT;
}
void GamingGamesOwnedDAO::UpdateOwneds() {
    // Preordered games that are out now are delivered.
    UNBUILT;
}
int GamingGamesOwnedDAO::FreeGamesSpace() {
    // HouseData::gamesSpace - the rows that aren't NotOwned.
    return UNBUILT;
}
