/*
 * Keeps the games that the player has, as rows of Gaming_game_owned that hold a game's id and its
 * purchase state. Most calls go on to `Shelf`, which is told by its template arguments which
 * fields hold the id and the state. Names, platforms and launch dates aren't in these rows, so the
 * methods that need them look the game up in Gaming_game by its id.
 */
#include "simulation/shops/gaming/GamingGamesOwnedDAO.h"

#include "data/DAOExcel.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Gaming_game_owned.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/DeliveryDataDAO.h"
#include "simulation/market/HouseData.h"
#include "simulation/shops/Shelf.h"

using DAO::DAOExcel;
using DAO::Gaming_game_owned;
using Games = Shelf<Gaming_game_owned, &Gaming_game_owned::Id_game, &Gaming_game_owned::Purchasestate>;

void GamingGamesOwnedDAO::AddPurchasedGame(std::int64_t id, PuchaseState state, bool borrowed) {
    Gaming_game_owned& row = Games::Add(id, state, borrowed);
    // `row` is a reference, so this changes the row itself. It has to happen before `Save()`, or
    // the row would be saved without its savegame.
    row.Id_savegame = Engine::savegame;
    row.Save();
    ShelfRules::Refresh();
}
void GamingGamesOwnedDAO::setGameOwnedState(std::int64_t id, PuchaseState state) {
    Games::SetState(id, state);
}
PuchaseState GamingGamesOwnedDAO::isGameOwned(std::int64_t id) {
    return Games::StateOf(id);
}
GamingGamesOwnedDAO::Owneds GamingGamesOwnedDAO::GetGamesOwned() {
    return Games::All();
}
GamingGamesOwnedDAO::Owneds GamingGamesOwnedDAO::GetGamesOwned(PuchaseState state) {
    return Games::In(state);
}
// The purchase state isn't looked at, so a game counts even while it is still on its way. A row
// whose game can't be found is passed over.
bool GamingGamesOwnedDAO::HasGameForConsole(std::int64_t platform) {
    return std::ranges::any_of(Games::All(), [&](const Gaming_game_owned* owned) {
        const auto game = DAOExcel::Gaming_game->getByid(owned->Id_game);
        return game && game->Id_platform == platform;
    });
}
bool GamingGamesOwnedDAO::IsUsedByActiveStory(std::int64_t id) {
    return ShelfRules::IsUsedByActiveStory(id);
}
void GamingGamesOwnedDAO::RemoveGame(std::int64_t id) {
    Games::Remove(id);
}
void GamingGamesOwnedDAO::FreeBorrowedGame(std::int64_t id) {
    // `GiveBack` is given the game's name, so nothing is given back for an id without a game.
    if (const auto game = DAOExcel::Gaming_game->getByid(id))
        Games::GiveBack(ChannelType::Gaming, id, game->Name);
}
int GamingGamesOwnedDAO::FreeGamesSpace() {
    return Games::FreeSpace(HouseData::gamesSpace);
}
std::string GamingGamesOwnedDAO::HowToMakeRoom() {
    return ShelfRules::HowToMakeRoom(FreeGamesSpace(), "_shop_no_game_space_text",
                                     "_shop_no_game_space_more");
}

// Sends a parcel for each preordered game that has been released. At present, no part of the game sets the
// state `Preordered`, so there are no such games.
void GamingGamesOwnedDAO::UpdateOwneds() {
    const float today = Engine::Get()->current_day;
    for (Gaming_game_owned* owned : Games::In(PuchaseState::Preordered)) {
        const auto game = DAOExcel::Gaming_game->getByid(owned->Id_game);
        // A game with launch date 12 waits while the day is 11.9, and is sent at 12.
        if (!game || game->Launch_date > today) continue;
        DeliveryDataDAO::AddGameDelivery(*game, today);
        // Without the new state, the loop would find the game again at the next update and send a
        // second parcel.
        owned->Purchasestate = std::int64_t(PuchaseState::Delivered);
    }
}
