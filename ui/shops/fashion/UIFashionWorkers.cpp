#include "ui/shops/fashion/UIFashionWorkers.h"

#include "data/tables/Cloth_color.h"
#include "data/tables/Moda_shop_data.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Tabs.h"
#include "platform/ui/widgets/Tag.h"
#include "services/online/Logros.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "ui/shops/fashion/UIFashionWorkersShopItemBox.h"

using namespace platform;
using Kind = ModaShopDAO::WorkshopType;

COMPONENT_FROM(UIFashionWorkers, UIGenericShop)

// ---- The list of workshops

void UIFashionWorkers::Awake() {
    Listen(tabs->picked, [this](int f) { SetFilter(f); });
}
void UIFashionWorkers::ResetFilter() {
    tabs->chosen = 0;
}
void UIFashionWorkers::SetFilter(int f) {
    tabs->chosen = f;
    FillShop();
}

void UIFashionWorkers::FillShop() {
    ModaShopDAO::Products offered = tabs->chosen == 0
                                        ? ModaShopDAO::GetAllProducts()
                                        : ModaShopDAO::GetProductsOfSubType(NameOf(Kind(tabs->chosen - 1)));
    std::erase_if(offered, [](const DAO::Moda_shop_data* product) {
        return product->Type != NameOf(ModaShopDAO::ShopType::workshop);
    });
    Fill(offered, [this](const DAO::Moda_shop_data& product, UIGenericShopItemBox& generic) {
        auto& box = static_cast<UIFashionWorkersShopItemBox&>(generic);
        box.product = &product;
        box.Show(ModaShopDAO::GetProductName(product.Product), ModaShopDAO::GetProductImage(product));
        box.SetPrice(float(ModaShopDAO::GetProductPrice(product, true)));
        SetWorkshopSpecifications(box);
        CheckProductRequirements(box);
        box.callbackPurchase = [this, &product](UIGenericShopItemBox&) { ItemSelected(product); };
    });
}

// Shows what the workshop offers at this level.
void UIFashionWorkers::SetWorkshopSpecifications(UIFashionWorkersShopItemBox& box) const {
    const DAO::Moda_shop_data& product = *box.product;
    const int level = int(product.Product_level);
    const auto write = [&](std::string_view what, int count) {
        box.WorkshopSpecificationText->text = LocaleManager::Labelled(
            LocaleManager::getLiteral(what), LocaleManager::formatNumber(std::int64_t(count)));
    };
    const ModaShopDAO::Colors colours = ModaShopDAO::GetColorsThatComeWith(product);
    switch (ModaShopDAO::GetWorkshopType(product)) {
        case Kind::desk:
            write("_ui_moda_workshop_slots", ModaShopDAO::GetDeskMaxSlots(product.Product));
            break;
        case Kind::sewing:
            write("_ui_moda_clothes", ModaShopDAO::GetSewingNumClothesByWorkshopLevel(level));
            break;
        case Kind::dyeing:
            write("_ui_moda_new_dyes", int(colours.size()));
            break;
        case Kind::makeup:
            write("_ui_moda_makeups", ModaShopDAO::GetNumberOfMakeUpAvailableByMakeUpLevel(level));
            break;
        case Kind::hairdress:
            write("_ui_moda_hairstyles", ModaShopDAO::GetNumberOfHairsAvailableByHairdresserLevel(level));
            break;
        case Kind::none:
            break;
    }
    std::vector<Colour> shown;
    for (const DAO::Cloth_color* colour : colours) shown.push_back(ClothDAO::GetColorEngine(colour->Name));
    box.ShowColors(shown);
}

// A workshop counts as owned if the player has bought it or a better one. While another one of its kind is
// being delivered, it can't be bought.
void UIFashionWorkers::CheckProductRequirements(UIFashionWorkersShopItemBox& box) const {
    using enum UIGenericShopItemBox::itemState;
    const DAO::Moda_shop_data& product = *box.product;
    bool isOwned = false, isOneComing = false;
    for (const DAO::Moda_shop_data* mine : ModaShopDAO::GetOwnedProducts()) {
        if (mine->Sub_type != product.Sub_type) continue;
        isOwned |= mine->Product_level >= product.Product_level;
        isOneComing |= ModaShopDAO::IsOnItsWay(*mine);
    }
    box.ChangeState(isOwned ? owned : normal);
    box.ShowOnItsWay(ModaShopDAO::IsOnItsWay(product));
    std::string lacks;
    if (!ModaShopDAO::CanPurchaseWorkshop(product.Product))
        lacks = LocaleManager::getLiteral("_ui_moda_workshop_noslots");
    else if (lacks = ModaShopDAO::GetHouseRequirement(product); lacks.empty() && isOneComing)
        lacks = LocaleManager::getLiteral("ya tienes un workshop de este tipo en camino");
    box.Require(isOwned ? "" : std::move(lacks));
}

// ---- Buying

void UIFashionWorkers::ItemSelected(const DAO::Moda_shop_data& product) {
    if (!CanPay(float(ModaShopDAO::GetProductPrice(product, true))) ||
        !Engine::Get()->PurchaseModaWorkshop(product, true))
        return;
    if (!product.Is_desk) Logros::Unlock(LogroID::ACH_FASHION_WORKSHOP);
    for (const auto& box : genericItemBoxList)
        CheckProductRequirements(static_cast<UIFashionWorkersShopItemBox&>(*box));
    SoundManager::playSound("tienda_comprar");
}
