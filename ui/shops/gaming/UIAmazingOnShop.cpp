/*
 * Lists the games on sale on the current day, limited by the console list and sorted by the tab,
 * and sells them. `InitShop` has to run before the first `FillShop`: it fills the drop-down list
 * and `ddnConsoleItems_` in the same order, and `ChosenPlatforms` uses that order to turn a place
 * in the list into a platform's id. A pick in either control fills the boxes again, and a box's
 * callback leads to `GameItemSelected`.
 */
#include "ui/shops/gaming/UIAmazingOnShop.h"

#include "data/tables/Gaming_game.h"
#include "data/tables/Gaming_platform.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/DropDown.h"
#include "platform/ui/widgets/Tabs.h"
#include "services/interface/Ui.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "ui/input/InputEventManager.h"
#include "ui/shops/gaming/UIGameItemBox.h"
#include "world/furnishing/shelves/GameShelf.h"

using namespace platform;
using Library = GamingGameLibraryDAO;

COMPONENT_FROM(UIAmazingOnShop, UIGenericShop, amazingOnConsole)

static constexpr int myConsoles = 0, allConsoles = 1, firstConsole = 2;  // places in the drop-down list
// An upper limit for the boxes; the games that come first in the chosen order are kept.
static constexpr std::size_t mostShown = 26;

void UIAmazingOnShop::Awake() {
    Listen(amazingOnConsole->picked, [this](int) { FillShop(); });
    Listen(tabs->picked, [this](int tab) {
        // The tab's number is cast directly, so the tabs must stand in the order of `ESortBy`.
        sortby = Library::ESortBy(tab);
        FillShop();
    });
}
void UIAmazingOnShop::OnEnable() {
    UIGenericShop::OnEnable();
    // Bound to the time the shop is enabled, so that the key does not open the list of a shop that
    // is out of use.
    ListenWhileEnabled(InputEventManager::OnAlt1, [this] { OnAlt(); });
}
void UIAmazingOnShop::OnAlt() {
    if (amazingOnConsole->IsOpen() || Ui::IsTherePopupVisible()) return;
    Focus::Set(amazingOnConsole.Get());
    amazingOnConsole->Open();
}

void UIAmazingOnShop::InitShop(UIWebShopScreen&) {
    std::vector<DropDown::Entry> options{{LocaleManager::getLiteral("my_consoles")},
                                         {LocaleManager::getLiteral("show_all")}};
    // Without this, a second call would leave the old ids in front, and the options would lead to
    // the wrong platforms.
    ddnConsoleItems_.clear();
    for (const auto& consoles :
         {Library::GetActivePlatforms(Engine::Get()->current_day), GamingPlatformDAO::GetRetroOwned()})
        for (const DAO::Gaming_platform* console : consoles) {
            // Option and id are added in pairs; skipping one of them would shift all that follow.
            options.push_back({Library::getConsoleFullName(console->Name)});
            ddnConsoleItems_.push_back(int(console->Id));
        }
    amazingOnConsole->SetOptions(std::move(options));
    amazingOnConsole->chosen = myConsoles;
}

// An empty result sets no limit, so a player without a console sees all games under his own
// consoles too. From option 2 on, the two fixed entries are subtracted: option 3 gives
// `ddnConsoleItems_[1]`.
std::vector<int> UIAmazingOnShop::ChosenPlatforms() const {
    const int option = amazingOnConsole->chosen;
    if (option == allConsoles) return {};
    if (option >= firstConsole) return {ddnConsoleItems_.at(std::size_t(option - firstConsole))};
    std::vector<int> owned;
    for (const DAO::Gaming_platform* console : GamingPlatformDAO::GetPlatformsFromOwned())
        owned.push_back(int(console->Id));
    return owned;
}

void UIAmazingOnShop::FillShop() {
    const auto games = Library::GetActiveGames(Engine::Get()->current_day, sortby, {}, ChosenPlatforms());
    // The smaller number keeps the end inside the list: 10 games give 10 boxes, 40 give 26.
    const std::vector<const DAO::Gaming_game*> shown(games.begin(),
                                                     games.begin() + int(std::min(games.size(), mostShown)));
    Fill(shown, [this](const DAO::Gaming_game& game, UIGenericShopItemBox& box) {
        // Throws if the shop's template uses a box of another type.
        dynamic_cast<UIGameItemBox&>(box).Fill(game);
        // The id is kept and the game looked up at the click, because buying needs a game that can
        // be changed and this one is const.
        box.callbackPurchase = [this, id = std::int64_t(game.Id)](UIGenericShopItemBox& pressed) {
            GameItemSelected(*Library::GetGameForID(id), static_cast<UIGameItemBox&>(pressed));
        };
    });
}

void UIAmazingOnShop::GameItemSelected(DAO::Gaming_game& game, UIGameItemBox& box) {
    // Sounds for every click, even if the player cannot pay; the sound of buying follows only a
    // purchase.
    SoundManager::playSound("tienda_seleccionar");
    if (!CanPay(float(Library::GetEditionPrice(game)))) return;
    Engine::Get()->purchaseGame(game);
    box.ShowOwnership(game);
    // The shelf is optional; if there is one, it is set up again after the purchase.
    if (const auto shelf = Engine::Get()->gamesShelf) shelf->InitShelves();
    SoundManager::playSound("tienda_comprar");
}
