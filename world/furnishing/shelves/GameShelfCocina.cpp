#include "world/furnishing/shelves/GameShelfCocina.h"

#include "data/tables/Cocina_receta.h"
#include "data/tables/Cocina_receta_owned.h"
#include "platform/scene/ComponentType.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/cooking/CocinaRecetaOwnedDAO.h"
#include "simulation/video/studio/CaratulaGenerator.h"

COMPONENT_FROM(GameShelfCocina, GameShelf)

std::vector<GameShelf::Cover> GameShelfCocina::GetCovers() const {
    std::vector<Cover> covers;
    for (const auto* owned :
         Sort(CocinaRecetaOwnedDAO::GetRecetasOwned(PuchaseState::Purchased),
              &DAO::Cocina_receta_owned::Id_receta, &CocinaRecetaOwnedDAO::IsUsedByActiveStory))
        covers.push_back({owned->Id_receta, [id = owned->Id_receta](const Receiver& box) {
                              if (const auto recipe = CocinaLibraryDAO::GetRecetaForID(id))
                                  CaratulaGenerator::Instance().GetCaratulaForReceta(*recipe, box);
                          }});
    return covers;
}
int GameShelfCocina::FreeGameSpaces() const {
    return CocinaRecetaOwnedDAO::FreeRecetasSpace();
}
