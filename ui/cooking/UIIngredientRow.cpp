/*
 * Fills a row with an ingredient's picture, name and stars: picture, name and tone are looked up
 * by Id, while the star count is read straight from Calidad in the given data.
 */
#include "ui/cooking/UIIngredientRow.h"

#include "data/tables/Cocina_ingrediente_data.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Stars.h"
#include "simulation/shops/cooking/IngredienteDAO.h"
#include "ui/cooking/QualityTone.h"

COMPONENT(UIIngredientRow, icon, nameText, quality)

void UIIngredientRow::Init(const DAO::Cocina_ingrediente_data& ingredient) {
    icon->picture = IngredienteDAO::getIngredientIcon(ingredient.Id);
    nameText->text = IngredienteDAO::GetIngredientName(ingredient.Id);
    nameText->tone = QualityTone(ingredient.Id);
    quality->count = ingredient.Calidad;
}
