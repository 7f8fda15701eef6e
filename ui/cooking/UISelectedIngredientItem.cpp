/*
 * Shows one place of the new recipe in one of three states: closed, open and free, or holding an
 * ingredient. Init sets every widget for the state at each call, so nothing lingers from the one
 * before, and Paint derives the coat from what Init left in slotBlock and canFocus.
 */
#include "ui/cooking/UISelectedIngredientItem.h"

#include "data/tables/Cocina_ingrediente_data.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Draggable.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Panel.h"
#include "services/texts/LocaleManager.h"
#include "simulation/shops/cooking/IngredienteDAO.h"
#include "ui/cooking/UIWeight.h"

using namespace platform;

COMPONENT_FROM(UISelectedIngredientItem, Control, ingredientImage, dragHandler, slotEndDragHandler, nameText,
               weight, slotBlock, plus)

void UISelectedIngredientItem::Init(const DAO::Cocina_ingrediente_data* ingredient, bool isOpen) {
    interactable = isOpen;
    // Only a place with an ingredient takes the focus, because a press there takes the ingredient back.
    canFocus = ingredient != nullptr;
    clickSound = ingredient ? "click" : "";
    tooltip = isOpen && !ingredient ? LocaleManager::getLiteral("cook_recipe_place_free") : std::string();
    Show(slotBlock, !isOpen);
    Show(plus, isOpen && !ingredient);
    Show(ingredientImage, ingredient != nullptr);
    Show(weight, ingredient != nullptr);
    nameText->text = ingredient ? IngredienteDAO::GetIngredientName(ingredient->Id) : "";
    // From here on the ingredient is read. An empty place can stop, since its picture and weight
    // are hidden already.
    if (!ingredient) return;
    ingredientImage->picture = IngredienteDAO::getIngredientIcon(ingredient->Id);
    weight->count = int(ingredient->Peso);
}

void UISelectedIngredientItem::Paint(Painter& painter, const Rect& box) {
    Panel::Coat coat = Panel::CoatOf(Surface::Panel);
    // The order matters: a closed place turns flat, but one with an ingredient then takes the
    // hover colours, whatever came before.
    if (slotBlock->IsActive()) coat.fill = coat.below = Style::flat;
    if (canFocus) coat.fill = coat.below = Mix(Style::white, Style::hover, HoverAmount());
    Panel::Paint(painter, box, coat);
}
