/*
 * Sells what the fashion table offers apart from workshops: consumables, which can be bought again
 * and again, and goods that count as owned after one purchase. A picked tab goes through
 * `SetFilter` to `FillShop`, which fills the boxes; a box's callback leads to `ItemSelected`,
 * which pays and has `ShowState` draw the result. The objective `CompraCosmetico` chooses the
 * first tab and locks other goods that are not yet owned.
 */
#include "ui/shops/fashion/UISilverThimble.h"

#include "data/tables/Moda_shop_data.h"
#include "data/tables/Moda_shop_owned.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Tabs.h"
#include "services/interface/Tutorial.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "ui/shops/fashion/UISilverThimbleShopItemBox.h"

using namespace platform;
using Type = ModaShopDAO::ShopType;

COMPONENT_FROM(UISilverThimble, UIGenericShop)

static bool Is(const DAO::Moda_shop_data& product, Type type) {
    // The table's type is compared with the enumerator's name, so the two spellings must stay
    // equal.
    return product.Type == NameOf(type);
}

// ---- The list of offers

void UISilverThimble::Awake() {
    Listen(tabs->picked, [this](int f) { SetFilter(f); });
}
void UISilverThimble::ResetFilter() {
    // Sets the tab without filling the boxes here, unlike `SetFilter`.
    tabs->chosen = Tutorial::IsActiveObjective(EObjective::CompraCosmetico) ? 1 : 0;
}
void UISilverThimble::SetFilter(int f) {
    tabs->chosen = f;
    FillShop();
}

void UISilverThimble::FillShop() {
    ModaShopDAO::Products offered = ModaShopDAO::GetAllProducts();
    // Workshops go under every tab. With filter 1 a chroma goes too, with 2 a consumable goes, and
    // with 0 both stay.
    std::erase_if(offered, [filter = tabs->chosen.Get()](const DAO::Moda_shop_data* product) {
        return Is(*product, Type::workshop) || (filter == 1 && !Is(*product, Type::consumable)) ||
               (filter == 2 && !Is(*product, Type::chroma));
    });
    Fill(offered, [this](const DAO::Moda_shop_data& product, UIGenericShopItemBox& generic) {
        auto& box = static_cast<UISilverThimbleShopItemBox&>(generic);
        box.Show(ModaShopDAO::GetProductName(product.Product), ModaShopDAO::GetProductImage(product));
        box.SetPrice(float(ModaShopDAO::GetProductPrice(product, true)));
        ShowState(product, box);
        // The callback keeps a reference to the table's row, so the row must outlive the box. The
        // list `offered` may go, as it holds just pointers.
        box.callbackPurchase = [this, &product](UIGenericShopItemBox& pressed) {
            ItemSelected(product, static_cast<UISilverThimbleShopItemBox&>(pressed));
        };
    });
}

// While the player learns to buy make-up, only make-up is for sale.
void UISilverThimble::ShowState(const DAO::Moda_shop_data& product, UISilverThimbleShopItemBox& box) const {
    using enum UIGenericShopItemBox::itemState;
    const auto mine = ModaShopDAO::GetProductOwned(std::int64_t(product.Id));
    const bool isConsumable = Is(product, Type::consumable);
    // A consumable stays `normal` however many the player has, otherwise it could not be bought
    // again.
    box.ChangeState(mine && !isConsumable ? owned : normal);
    if (isConsumable) {
        box.NumberOfconsumables = mine ? int(mine->Consumable_amount) : 0;
        box.ShowNumber();
    }
    // A missing house comes before the lesson: the text about the lesson appears only if no house
    // is required.
    if (const std::string house = ModaShopDAO::GetHouseRequirement(product); !house.empty())
        box.Require(house);
    else if (!isConsumable && !mine && Tutorial::IsActiveObjective(EObjective::CompraCosmetico))
        box.Require(LocaleManager::getLiteral("_shop_after_lesson"));
}

// ---- Buying

void UISilverThimble::ItemSelected(const DAO::Moda_shop_data& product, UISilverThimbleShopItemBox& box) {
    // If the player cannot pay, the engine is not asked at all. If either refuses, the box and the
    // tutorial stay as they were.
    if (!CanPay(float(ModaShopDAO::GetProductPrice(product, true))) ||
        !Engine::Get()->PurchaseModaConsumable(product, true))
        return;
    ShowState(product, box);
    if (Is(product, Type::consumable)) Tutorial::CompleteObjective(EObjective::CompraCosmetico);
    SoundManager::playSound("tienda_comprar");
}
