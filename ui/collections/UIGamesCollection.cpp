/*
 * Feeds the shelf its owned games, as a count and as stretches of ids, and ends the close-up of
 * the real shelf before the window itself goes out.
 */
#include "ui/collections/UIGamesCollection.h"

#include "data/tables/Gaming_game.h"
#include "platform/scene/ComponentType.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "world/furnishing/shelves/GameShelf.h"

COMPONENT_FROM(UIGamesCollection, UICollectionShelf)

void UIGamesCollection::Out(delegate_OutFinished callback) {
    GameShelf::EndCloseUp();
    UICollectionShelf::Out(std::move(callback));
}
int UIGamesCollection::CountItems() const {
    return GamingGameLibraryDAO::GetOwnedGamesCount();
}
std::vector<std::int64_t> UIGamesCollection::GetItems(int start, int limit) const {
    return IdsOf(GamingGameLibraryDAO::GetOwnedGames(start, limit));
}
