#include "ui/fashion/workshops/UIModaWorkshop.h"

#include <algorithm>

#include "data/tables/Moda_shop_data.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Stars.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/Resale.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "ui/fashion/workshops/UIModaWorkShopSlots.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/objects/HouseRules.h"

using namespace platform;
using Kind = ModaShopDAO::WorkshopType;

COMPONENT_FROM(UIModaWorkshop, UIWindowScreen, deskName, deskImage, starScores, slots)

// The desk's level is also its number of places for workshops, which are workbenches for sewing, dyeing,
// make-up and hair.
void UIModaWorkshop::FillData() {
    const auto desk = ModaShopDAO::GetPhysicalWorkshopOwned(Kind::desk);
    deskName->text = ModaShopDAO::GetProductName(desk->Product);
    deskImage->picture = ModaShopDAO::GetProductImage(*desk);
    starScores->count = float(desk->Product_level);

    ModaShopDAO::Products others = ModaShopDAO::GetPhysicalOwnedTalleres();
    std::erase_if(others, [](const DAO::Moda_shop_data* workshop) {
        const Kind kind = ModaShopDAO::GetWorkshopType(*workshop);
        return kind == Kind::desk || kind == Kind::sewing;
    });
    // In saves of earlier versions, the sewing machine can still be in its parcel.
    if (const auto sewing = ModaShopDAO::GetWorkshopOwned(Kind::sewing))
        others.insert(others.begin(), sewing);
    // A new workshop takes up a place even before it is delivered.
    for (const DAO::Moda_shop_data* coming : ModaShopDAO::GetOwnedProducts())
        if (const Kind kind = ModaShopDAO::GetWorkshopType(*coming);
            ModaShopDAO::IsOnItsWay(*coming) && kind != Kind::none && kind != Kind::desk &&
            !std::ranges::count(others, kind, [](auto* one) { return ModaShopDAO::GetWorkshopType(*one); }))
            others.push_back(coming);
    for (std::size_t i = 0; i < slots.size(); ++i) {
        if (const DAO::Moda_shop_data* workshop = i < others.size() ? others[i] : nullptr)
            slots[i]->ShowContent(*this, *workshop, i > 0);
        else if (std::int64_t(i) < desk->Product_level)
            slots[i]->ShowAvailableToBuy(*this);
        else
            slots[i]->ShowDisabled(int(i));
    }
}

void UIModaWorkshop::OnClickImproveOrBuy() {
    HouseRules::OpenWebShop(HouseRules::Store::ModaProducts);
}

void UIModaWorkshop::Sell(const DAO::Moda_shop_data& workshop) {
    const Resale sale{.price = float(workshop.Price),
                      .remove = [id = std::int64_t(workshop.Id)] { ModaShopDAO::SellProduct(id); }};
    Ui::ShowConfirmPopup(LocaleManager::getLiteral("_desc_sell_workbench", "name",
                                                   ModaShopDAO::GetProductName(workshop.Product), "money",
                                                   LocaleManager::formatMoney(sale.Reward(), 0)),
                         LocaleManager::getLiteral("_aceptar"), LocaleManager::getLiteral("_cancelar"),
                         [self = Ref(this), sale](bool accepted) {
                             if (!accepted || !self) return;
                             sale.Sell();
                             Engine::Get()->objectsLoader->DeleteOldModaTools();
                             self->FillData();
                         });
}
