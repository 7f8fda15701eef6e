#include "ui/collections/UICollectionCookingInfo.h"

#include "data/tables/Cocina_receta.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Panel.h"
#include "platform/ui/widgets/Stars.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/cooking/IngredienteDAO.h"
#include "simulation/video/studio/CaratulaGenerator.h"
#include "ui/widgets/Heat.h"

using namespace platform;
using Recipes = CocinaLibraryDAO;

COMPONENT_FROM(UICollectionCookingInfo, UICollectionItemBox, gastronomia, textGastronomia, gastronomiaFondo,
               ingredientes, nameText)

void UICollectionCookingInfo::ShowItem() {
    DAO::Cocina_receta& recipe = *Recipes::GetRecetaForID(GetItemId());
    if (recipe.Id_gastronomia <= 1) recipe.Id_gastronomia = int(Recipes::Gastronomia::Carnivoros);
    if (HasButtons()) GetObject().name = recipe.Name;
    nameText->text = recipe.Name;
    stars->count = float(Recipes::getNumStarsRating(std::int64_t(recipe.Valoracion)));
    gastronomia->picture = Recipes::GetGenereSprite(recipe.Id_gastronomia);
    textGastronomia->text = Recipes::getGastronomyName(recipe.Id_gastronomia);
    gastronomiaFondo->fill = Recipes::GetColorGastronomia(recipe.Id_gastronomia);

    const std::int64_t ids[] = {recipe.Id_ingrediente1, recipe.Id_ingrediente2, recipe.Id_ingrediente3,
                                recipe.Id_ingrediente4};
    ingredientes->SetActive(recipe.User_created == 1);
    for (std::size_t i = 0; const auto& place : ingredientes->GetChildren()) {
        const std::int64_t id = ids[i++];
        place->SetActive(id > 0);
        if (id <= 0) continue;
        place->NeedComponent<Panel>().edge = IngredienteDAO::getIngredientQualityColor(id);
        place->NeedComponent<Panel>().tooltip = IngredienteDAO::GetIngredientName(id);
        place->Need("Icon").NeedComponent<Image>().picture = IngredienteDAO::getIngredientIcon(id);
    }
}

void UICollectionCookingInfo::InitializePhoto(CoverReceiver show) {
    CaratulaGenerator::Instance().GetDish(*Recipes::GetRecetaForID(GetItemId()), std::move(show));
}

void UICollectionCookingInfo::Refresh() {
    const DAO::Cocina_receta& recipe = *Recipes::GetRecetaForID(GetItemId());
    ShowHeat(*trend, Recipes::GetCurrentTrending(recipe, Engine::Get()->current_day),
             recipe.Trending_current);
    botonCrear->text = LocaleManager::getLiteral("_empezar_video");
}
