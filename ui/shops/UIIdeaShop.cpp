#include "ui/shops/UIIdeaShop.h"

#include "data/tables/Decoration_item.h"
#include "data/tables/Decoration_owned.h"
#include "platform/core/Log.h"
#include "platform/scene/ComponentType.h"
#include "services/interface/Tutorial.h"
#include "services/sound/SoundManager.h"
#include "services/utilities/AssetsLoader.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/DecorationDAO.h"
#include "simulation/shops/PuchaseState.h"
#include "ui/shops/UIGenericShopItemBox.h"
#include "world/objects/HouseRules.h"

COMPONENT_FROM(UIIdeaShop, UIGenericShop)

static void ShowOwnership(const DAO::Decoration_item& deco, UIGenericShopItemBox& box) {
    using enum UIGenericShopItemBox::itemState;
    const DecorationDAO::Owned all = DecorationDAO::GetOwned();
    const auto row =
        std::ranges::find_if(all, [&](const auto* one) { return one->Id_decoration == deco.Id; });
    box.ChangeState(row == all.end() ? normal : owned);
    box.ShowOnItsWay(row != all.end() && (*row)->Purchasestate == int(PuchaseState::Delivering));
}

void UIIdeaShop::FillShop() {
    Fill(DecorationDAO::GetItems(), [this](const DAO::Decoration_item& deco, UIGenericShopItemBox& box) {
        auto picture = AssetsLoader::Instance().GetImage(deco.Image_path).sprite;
        if (!picture) platform::LogWarning("Decoration Shop error: ", deco.Image_path, " not found");
        box.Show(DecorationDAO::GetItemName(deco), std::move(picture));
        box.SetPrice(deco.Price);
        ShowOwnership(deco, box);
        box.callbackPurchase = [this, &deco](UIGenericShopItemBox& pressed) { ItemSelected(deco, pressed); };
    });
    Tutorial::CompleteObjective(EObjective::DecoracionSelecionar);
}

void UIIdeaShop::ItemSelected(const DAO::Decoration_item& deco, UIGenericShopItemBox& box) {
    if (!CanPay(box.price) || !Engine::Get()->PurchaseDecoration(deco, false)) return;
    ShowOwnership(deco, box);
    SoundManager::playSound("tienda_comprar");
}
