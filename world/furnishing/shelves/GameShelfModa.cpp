#include "world/furnishing/shelves/GameShelfModa.h"

#include "data/tables/Moda_set_owned.h"
#include "platform/scene/ComponentType.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaSetOwnedDAO.h"
#include "simulation/video/studio/CaratulaGenerator.h"

COMPONENT_FROM(GameShelfModa, GameShelf)

std::vector<GameShelf::Cover> GameShelfModa::GetCovers() const {
    std::vector<Cover> covers;
    for (const auto* owned : Sort(ModaSetOwnedDAO::GetSetsOwned(PuchaseState::Purchased),
                                  &DAO::Moda_set_owned::Id_set, &ModaSetOwnedDAO::IsUsedByActiveStory))
        covers.push_back({owned->Id_set, [id = owned->Id_set](const Receiver& box) {
                              if (const auto outfit = ModaLibraryDAO::GetModaSetForId(id))
                                  CaratulaGenerator::Instance().GetCaratulaForSet(outfit, box);
                          }});
    return covers;
}
int GameShelfModa::FreeGameSpaces() const {
    return ModaSetOwnedDAO::FreeSetsSpace();
}
