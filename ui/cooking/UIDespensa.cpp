#include "ui/cooking/UIDespensa.h"

#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Cocina_ingrediente_owned.h"
#include "platform/core/Text.h"
#include "platform/input/Input.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Draggable.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"
#include "ui/cooking/UIPantryShelves.h"
#include "ui/cooking/UIStoreOfFoodItem.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"
#include "world/objects/HouseRules.h"

using namespace platform;

COMPONENT_FROM(UIDespensa, UIWindowScreen, ingredientSetParent, bin, shopButton)

void UIDespensa::Awake() {
    Listen(shopButton->clicked, [this] { onClickGoToShop(); });
    Listen(bin->dropped, [this](Draggable& item) {
        Widget& lid = bin->GetObject().NeedComponent<Widget>();
        lid.scale = 1.1f;
        lid.ScaleTo(1);
        DeleteSlotFromUIDespensa(*item.GetObject().FindComponentAbove<UIStoreOfFoodItem>());
    });
}

void UIDespensa::FillData() {
    FillIngredients();
    ListenToKey(InputEventManager::OnAlt1, [this] { onClickGoToShop(); });
    ListenToKey(InputEventManager::OnAlt2, [this] { onclickdelete(); });
    if (GamepadGUIController::instance)
        GamepadGUIController::instance->SetFirstItem(ingredientSetParent->GetShelves().front().Get());
}

void UIDespensa::FillIngredients() {
    ingredientSetParent->Show(UIPantryShelves::WhatIsThere());
    for (const auto& shelf : ingredientSetParent->GetShelves()) shelf->takesAll = true;
}

void UIDespensa::OnButtonClose() {
    if (Tutorial::IsRunning()) return Tutorial::RemindOfTask();
    Out({});
}

// ---- The bin.

void UIDespensa::Update() {
    if (Input::WasPressed(Key::Delete) && GamepadGUIController::HasTheSay(GetObject())) onclickdelete();
}

void UIDespensa::onclickdelete() {
    if (!Focus::IsRingShown()) return;  // with the mouse, food is dragged into the bin
    const auto* shelf = dynamic_cast<const UIStoreOfFoodItem*>(Focus::Get());
    if (shelf && shelf->GetSlot().amount > 0) DeleteSlotFromUIDespensa(*shelf);
}

void UIDespensa::DeleteSlotFromUIDespensa(const UIStoreOfFoodItem& shelf) {
    const std::int64_t ingredient = shelf.GetSlot().owned->Id_ingrediente;
    const int amount = shelf.GetSlot().amount;
    const auto answered = [self = Ref<UIDespensa>(this), ingredient, amount](bool accepted) {
        if (!accepted) return;
        IngredienteDAO::RemoveOwnedIngredientAmount(ingredient, amount);
        SoundManager::playSound("pantry_bin");
        if (self) self->FillIngredients();
    };
    Ui::AskBeforeLoss(
        LocaleManager::getLiteral("_confirm_recycle_food", "count", Join(amount), "ingredient_name",
                                  IngredienteDAO::GetIngredientName(ingredient)),
        LocaleManager::getLiteral("_throw_away"), LocaleManager::getLiteral("_keep_it"), answered);
}

void UIDespensa::onClickGoToShop() {
    if (!Tutorial::IsRunning()) HouseRules::OpenWebShop(HouseRules::Store::Ingredients);
}
