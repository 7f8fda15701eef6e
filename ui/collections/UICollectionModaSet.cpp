#include "ui/collections/UICollectionModaSet.h"

#include "data/tables/Moda_set.h"
#include "platform/scene/ComponentType.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaSetOwnedDAO.h"

COMPONENT_FROM(UICollectionModaSet, UICollectionShelf)

int UICollectionModaSet::CountItems() const {
    return ModaSetOwnedDAO::GetSetsOwnedCount();
}

std::vector<std::int64_t> UICollectionModaSet::GetItems(int start, int limit) const {
    return IdsOf(ModaLibraryDAO::GetOwnedSets(start, limit, -1));
}
