#include "ui/shops/cooking/UICookingGadgets.h"

#include "data/tables/Cocina_utensilio_data.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Tabs.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "ui/shops/cooking/UICookingGadgetBox.h"

COMPONENT_FROM(UICookingGadgets, UIGenericShop)

void UICookingGadgets::Awake() {
    Listen(tabs->picked, [this](int) { FillShop(); });
}

void UICookingGadgets::FillShop() {
    const int use = tabs->chosen - 1;  // the first tab shows all
    Fill(UtensilioDAO::GetStoreUtensilioByFilter(use),
         [this](const DAO::Cocina_utensilio_data& tool, UIGenericShopItemBox& box) {
             dynamic_cast<UICookingGadgetBox&>(box).Fill(tool);
             box.callbackPurchase = [this, &tool](UIGenericShopItemBox& pressed) {
                 UtensilioItemSelected(tool, static_cast<UICookingGadgetBox&>(pressed));
             };
         });
}

void UICookingGadgets::UtensilioItemSelected(const DAO::Cocina_utensilio_data& tool,
                                             UICookingGadgetBox& box) {
    if (UtensilioDAO::GetDeskLevel() < tool.Min_cooking_desk) {
        const bool isOnItsWay =
            UtensilioDAO::IsUtensilioOwnedState(tool.Min_cooking_desk) != PuchaseState::NotOwned;
        if (isOnItsWay) return Refuse("cook_shop_tool_desk_coming");
        return Explain(LocaleManager::getLiteral("cook_shop_tool_no_desk_full_text", "desk",
                                                 UtensilioDAO::GetUtensilioName(tool.Min_cooking_desk)));
    }
    if (!CanPay(box.price)) return;
    Engine::Get()->purchaseUtensilio(tool, box.price);
    // The new one may take the place of plainer ones, so their boxes change, too.
    for (const auto& one : genericItemBoxList) static_cast<UICookingGadgetBox&>(*one).ShowOwnership();
    SoundManager::playSound("tienda_comprar");
}
