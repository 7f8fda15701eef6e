/*
 * Lists the consoles or the tablets that are on sale on the current day, and sells them.
 * `FillShop` decides with which group to open, `FillConsoles` fills the boxes from `activeFilter`,
 * and a box's callback leads to `ConsoleItemSelected`. The tab and `activeFilter` are separate
 * values and have to change together.
 */
#include "ui/shops/gaming/UIAllConsoles.h"

#include <algorithm>
#include <cmath>

#include "data/tables/Gaming_platform.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Tabs.h"
#include "platform/ui/widgets/Tag.h"
#include "services/interface/Errands.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "ui/shops/UIGenericShopItemBox.h"

using Library = GamingGameLibraryDAO;

COMPONENT_FROM(UIAllConsoles, UIGenericShop)

static float Today() {
    return Engine::Get()->current_day;
}

void UIAllConsoles::Awake() {
    Listen(tabs->picked, [this](int tab) {
        // The tab's number is not cast to the enumeration, because `Old_Mobiles` stands between
        // the two: the tablets are tab 1 but the third enumerator.
        activeFilter = tab == 0 ? FilterType::Consoles : FilterType::Tablets;
        FillConsoles();
    });
}

void UIAllConsoles::FillShop() {
    const Library::Platforms tablets = Library::GetActiveTablets(Today());
    // Without tablets there is nothing to choose between, so the tabs are hidden.
    tabs->GetObject().SetActive(!tablets.empty());
    // A wanted tablet opens the tablets; another wanted item, or a day without tablets, opens the
    // consoles, so the filter cannot stay on a hidden tab. In all other cases the last choice is
    // kept.
    if (const std::int64_t wanted = Errands::Get().wantedInStore; wanted != 0 || tablets.empty()) {
        const bool isTablet = std::ranges::count(tablets, wanted, &DAO::Gaming_platform::Id) > 0;
        activeFilter = isTablet ? FilterType::Tablets : FilterType::Consoles;
        tabs->chosen = isTablet ? 1 : 0;
    }
    FillConsoles();
}

void UIAllConsoles::FillConsoles() {
    Library::Platforms offers = activeFilter == FilterType::Tablets ? Library::GetActiveTablets(Today())
                                                                    : Library::GetActiveConsoles(Today());
    // Puts the wanted item first and keeps the order of the rest: 4, 7, 9 with 7 wanted becomes 7,
    // 4, 9.
    std::ranges::stable_partition(
        offers, [](const auto* console) { return console->Id == Errands::Get().wantedInStore; });
    // The shares are worked out once for the whole list. `at` throws on an unknown id, so the
    // result needs an entry for each offer.
    Fill(offers, [this, shares = Library::GetTractionsPlatforms(offers)](const DAO::Gaming_platform& console,
                                                                         UIGenericShopItemBox& box) {
        box.Show(Library::getConsoleFullName(console.Name), GamingPlatformDAO::GetPlatformImage(console));
        // A share of 0.256 shows as 26. By default `nearbyint` takes halves to the even number, so
        // 0.125 gives 12.
        const int percent = int(std::nearbyint(shares.at(console.Id) * 100));
        box.style->text = platform::Join(LocaleManager::getLiteral("_market_share"), " ",
                                         LocaleManager::Percent(platform::Join(percent)));
        box.SetPrice(Library::GetConsolePrice(console, Today()));
        box.ShowPurchase(GamingPlatformDAO::isGamingPlatformOwned(console.Id));
        box.callbackPurchase = [this, &console](UIGenericShopItemBox& pressed) {
            ConsoleItemSelected(console, pressed);
        };
    });
}

void UIAllConsoles::ConsoleItemSelected(const DAO::Gaming_platform& platform, UIGenericShopItemBox& box) {
    // Space is checked before money. During the tutorial a lack of space ends the purchase without
    // an alert.
    if (GamingPlatformDAO::FreeConsolesSpace() < 1) {
        if (!Tutorial::IsRunning())
            Ui::ShowAlertUnlessPopup(LocaleManager::getLiteral("_shop_no_console_space_text"));
        return;
    }
    if (!CanPay(Library::GetConsolePrice(platform, Today()))) return;
    Engine::Get()->purchaseConsole(int(platform.Id), 0);
    // Ownership is read again after the purchase, so the box shows what the tables now say.
    box.ShowPurchase(GamingPlatformDAO::isGamingPlatformOwned(platform.Id));
    SoundManager::playSound("tienda_comprar");
}
