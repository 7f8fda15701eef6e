/*
 * Feeds the shelf its recipes from the library: how many are owned, and the ids of one stretch of
 * them at a time.
 */
#include "ui/collections/UICookingCollection.h"

#include "data/tables/Cocina_receta.h"
#include "platform/scene/ComponentType.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"

COMPONENT_FROM(UICookingCollection, UICollectionShelf)

int UICookingCollection::CountItems() const {
    return CocinaLibraryDAO::GetOwnedRecetasCount();
}
std::vector<std::int64_t> UICookingCollection::GetItems(int start, int limit) const {
    return IdsOf(CocinaLibraryDAO::GetOwnedRecetas(start, limit, -1));
}
