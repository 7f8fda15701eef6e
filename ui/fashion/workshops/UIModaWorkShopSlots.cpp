#include "ui/fashion/workshops/UIModaWorkShopSlots.h"

#include "data/tables/Moda_shop_data.h"
#include "platform/core/Text.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Stars.h"
#include "platform/ui/widgets/Tag.h"
#include "services/texts/LocaleManager.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "ui/fashion/workshops/UIModaWorkshop.h"
#include "ui/widgets/AllowUnless.h"
#include "world/objects/work/TModaDesk.h"

using namespace platform;
using Kind = ModaShopDAO::WorkshopType;

COMPONENT(UIModaWorkShopSlots, moduleDisable, moduleToBuy, moduleEnable, slotTitle, necessaryDeskText,
          slotImage, starImages, upgrades, sellButton, improveButton, BuyButton)

// Returns the key of the text that names what the workshop offers, and how many of these there are.
static std::pair<std::string_view, std::size_t> UseOf(const DAO::Moda_shop_data& workshop) {
    const int level = int(workshop.Product_level);
    switch (ModaShopDAO::GetWorkshopType(workshop)) {
        case Kind::sewing:
            return {"_ui_moda_clothes", ModaShopDAO::GetSewingNumClothesByWorkshopLevel(level)};
        case Kind::dyeing:
            return {"_ui_moda_dyes", ModaShopDAO::FillDyeingColorsFromWorkshopLevelToLow(level, 0).size()};
        case Kind::makeup:
            return {"_moda_makeups_here", ModaLibraryDAO::GetUnlokedMakeups().size()};
        default:
            return {"_hair_color", ModaShopDAO::FillHairColorsFromWorkshopLevelToLow(level, 0).size()};
    }
}

void UIModaWorkShopSlots::Awake() {
    Listen(BuyButton->clicked, [this] { parent->OnClickImproveOrBuy(); });
    Listen(improveButton->clicked, [this] { parent->OnClickImproveOrBuy(); });
    Listen(sellButton->clicked, [this] { parent->Sell(*workshop); });
}

void UIModaWorkShopSlots::ShowOnly(const SceneObject* module) {
    for (const auto& one : {moduleDisable, moduleToBuy, moduleEnable}) Show(one, one.Get() == module);
}

void UIModaWorkShopSlots::ShowContent(UIModaWorkshop& screen, const DAO::Moda_shop_data& shown,
                                      bool canBeSold) {
    parent = &screen;
    workshop = &shown;
    ShowOnly(moduleEnable.Get());
    slotTitle->text = ModaShopDAO::GetProductName(shown.Product);
    slotImage->picture = ModaShopDAO::GetProductImage(shown);
    starImages->count = float(shown.Product_level);
    const auto [what, count] = UseOf(shown);
    const bool isComing = ModaShopDAO::IsOnItsWay(shown);
    upgrades->text = isComing ? LocaleManager::getLiteral("_shop_on_its_way")
                              : Join(LocaleManager::getLiteral(what), " x",
                                     LocaleManager::formatNumber(std::int64_t(count)));
    Show(sellButton, canBeSold && !isComing);
    Show(improveButton, !isComing);
    AllowUnless(*improveButton, TModaDesk::WhyNoneOnSale());
}
void UIModaWorkShopSlots::ShowAvailableToBuy(UIModaWorkshop& screen) {
    parent = &screen;
    ShowOnly(moduleToBuy.Get());
    AllowUnless(*BuyButton, TModaDesk::WhyNoneOnSale());
}
void UIModaWorkShopSlots::ShowDisabled(int deskLevel) {
    ShowOnly(moduleDisable.Get());
    necessaryDeskText->text =
        LocaleManager::getLiteral("_moda_workshop_space_not_available", "desk_slot",
                                  ModaShopDAO::GetProductName(Join("desk_slot_", deskLevel)));
}
