/*
 * Shows one pantry slot as a shelf and keeps a copy of it in slot_. Init fills the shelf and
 * resets its state; its owner may then narrow that with setActive and ShowTooWeight. During a drag
 * only the display changes, through ShowAmount, while slot_ keeps the real amount until the next
 * Init.
 */
#include "ui/cooking/UIStoreOfFoodItem.h"

#include "data/tables/Cocina_ingrediente_data.h"
#include "data/tables/Cocina_ingrediente_owned.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Draggable.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Panel.h"
#include "platform/ui/widgets/Tag.h"
#include "services/texts/LocaleManager.h"
#include "ui/cooking/QualityTone.h"
#include "ui/cooking/UIWeight.h"

using namespace platform;

COMPONENT_FROM(UIStoreOfFoodItem, Control, ingredientImage, loose, dragHandler, nameText, QuantityText,
               weight)

static constexpr float ghost = .3f;  // alpha of the picture while the last portion is dragged away

void UIStoreOfFoodItem::Awake() {
    // Shows what would be left: of 3 portions, 2 remain, or 0 when the pointer takes all.
    Listen(dragHandler->picked, [this] { ShowAmount(takesAll ? 0 : slot_.amount - 1); });
    // Goes back to the amount in slot_, whether or not the item was taken. If it was used, the new
    // amount comes with Init.
    Listen(dragHandler->released, [this](bool) { ShowAmount(slot_.amount); });
}

void UIStoreOfFoodItem::Init(const IngredienteDAO::Slot& slot) {
    slot_ = slot;
    // Hides all children of a shelf without an owned ingredient, leaving just the coat from Paint.
    for (const auto& object : GetObject().GetChildren()) object->SetActive(slot.owned);
    GetObject().name = "Empty";
    // Must come before ShowAmount, which copies the alpha that this sets on loose.
    setActive(slot.amount > 0, slot.amount > 0);
    ShowTooWeight(false);
    if (!slot.owned) return;
    const auto ingredient = IngredienteDAO::getById(slot.owned->Id_ingrediente);
    const std::int64_t id = ingredient->Id;
    GetObject().name = nameText->text = IngredienteDAO::GetIngredientName(id);
    nameText->tone = QualityTone(id);
    ingredientImage->picture = loose->picture = IngredienteDAO::getIngredientIcon(id);
    weight->count = int(ingredient->Peso);
    ShowAmount(slot.amount);
}

void UIStoreOfFoodItem::ShowAmount(int amount) {
    if (!slot_.owned) return;
    const auto ingredient = IngredienteDAO::getById(slot_.owned->Id_ingrediente);
    QuantityText->text = Join(amount, "/", ingredient->Cantidad_por_slot);
    // With the last portion lifted, amount is 0 and the picture left behind fades to .3.
    ingredientImage->alpha = amount > 0 ? loose->alpha : ghost;
    // Tests the real amount, not the displayed one; otherwise the picture under the pointer would
    // vanish while the last portion is dragged.
    Show(loose, slot_.amount > 0);
}

void UIStoreOfFoodItem::setActive(bool mayPress, bool mayDrag) {
    interactable = mayPress;
    dragHandler->mayBePicked = mayDrag;
    loose->alpha = nameText->alpha = mayDrag ? 1 : .55f;
    Changed(false);
}

void UIStoreOfFoodItem::ShowTooWeight(bool tooHeavy) {
    weight->fill = tooHeavy ? Style::badFill : Style::tealDark;
    tooltip = "";
    if (!slot_.owned) return;
    const auto ingredient = IngredienteDAO::getById(slot_.owned->Id_ingrediente);
    // An empty shelf gets the portions text even when too heavy, since weight isn't what keeps it
    // from use.
    tooltip = tooHeavy && slot_.amount > 0
                  ? LocaleManager::getLiteral("pantry_too_big")
                  : LocaleManager::getLiteral("pantry_portions_left",
                                              {{"n", Join(slot_.amount)},
                                               {"most", Join(ingredient->Cantidad_por_slot)},
                                               {"stars", Join(ingredient->Calidad)}});
}

void UIStoreOfFoodItem::Paint(Painter& painter, const Rect& box) {
    Panel::Coat coat = Panel::CoatOf(Surface::Row);
    coat.fill = coat.below = Mix(Style::white, Style::hover, HoverAmount());
    // The later tests win: hover colours for a shelf that can be dragged from, flat for one that
    // can't, and faint white for one without an ingredient.
    if (slot_.owned && !dragHandler->mayBePicked)
        coat = {.fill = Style::flat, .below = Style::flat, .corners = 16};
    if (!slot_.owned)
        coat = {.fill = Style::white.Alpha(.24f), .below = Style::white.Alpha(.24f), .corners = 16};
    Panel::Paint(painter, box, coat);
}
