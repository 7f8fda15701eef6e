/*
 * Fills a card from one recipe: cuisine colour and icon, name, stars, picture of the dish and up
 * to four ingredients. Init also writes a corrected cuisine number back into the recipe itself,
 * and everything after that line, as well as the filter in UIRecetario, goes by the corrected
 * number.
 */
#include "ui/cooking/UIRecetarioItem.h"

#include "data/tables/Cocina_ingrediente_data.h"
#include "data/tables/Cocina_receta.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Panel.h"
#include "platform/ui/widgets/Stars.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/cooking/IngredienteDAO.h"
#include "simulation/video/studio/CaratulaGenerator.h"

using namespace platform;
using Library = CocinaLibraryDAO;

COMPONENT_FROM(UIRecetarioItem, Control, categoriaImage, categoriaIcon, recetaImage, recetaNameText,
               recetaRate, ingredients)

void UIRecetarioItem::Init(DAO::Cocina_receta& receta) {
    constexpr std::int64_t first = std::int64_t(Library::Gastronomia::Carnivoros);
    receta.Id_gastronomia = std::max(receta.Id_gastronomia, first);  // lower numbers are no cuisines
    gastronomia = receta.Id_gastronomia;
    GetObject().name = recetaNameText->text = receta.Name;
    categoriaImage->fill = Library::GetColorGastronomia(gastronomia);
    categoriaIcon->picture = Library::GetGenereSprite(gastronomia);
    recetaRate->count = float(Library::getNumStarsRating(std::int64_t(receta.Valoracion)));
    // The dish may be delivered after the card is gone. The callback therefore captures the
    // image's reference instead of this, and tests it before use.
    CaratulaGenerator::Instance().GetDish(receta, [image = recetaImage](auto dish) {
        if (image) image->picture = dish;
    });

    const std::int64_t ids[] = {receta.Id_ingrediente1, receta.Id_ingrediente2, receta.Id_ingrediente3,
                                receta.Id_ingrediente4};
    // The template must have at least four children here, because at() throws beyond the last one.
    for (std::size_t i = 0; i < std::size(ids); ++i) {
        SceneObject& place = *ingredients->GetChildren().at(i);
        // An id of 0 or below means no ingredient, and its place is hidden. Ids 5, 0, 7, 0 show
        // the first and third places; the gap isn't closed up.
        place.SetActive(ids[i] > 0);
        if (ids[i] <= 0) continue;
        Image& picture = place.NeedComponent<Image>();
        picture.picture = IngredienteDAO::getIngredientIcon(ids[i]);
        picture.edge = Mix(Style::white, IngredienteDAO::getIngredientQualityColor(ids[i]), .3f);
        picture.tooltip = IngredienteDAO::GetIngredientName(ids[i]);
    }
}

void UIRecetarioItem::Paint(Painter& painter, const Rect& box) {
    Panel::Paint(painter, box, Panel::CoatOf(Surface::Card));
}
