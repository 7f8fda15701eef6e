/*
 * Fills the box of one game and shows if it is for sale or already the player's. `Fill` sets the
 * details that a purchase leaves alone and ends with `ShowOwnership`, which the shop also calls by
 * itself after a purchase. The button is the link between the two halves of `ShowOwnership`: the
 * base class sets it up, and the line for the date then takes its text from it.
 */
#include "ui/shops/gaming/UIGameItemBox.h"

#include "data/tables/Gaming_game.h"
#include "data/tables/Gaming_game_owned.h"
#include "platform/core/Letters.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Stars.h"
#include "platform/ui/widgets/Tag.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/Shelf.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingGamesOwnedDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/video/studio/CaratulaGenerator.h"
#include "ui/widgets/Heat.h"

using namespace platform;
using Library = GamingGameLibraryDAO;

COMPONENT_FROM(UIGameItemBox, UIGenericShopItemBox, imagePlatform, category, textPlatform, textLaunchDate,
               trend)

// Shortens the month if the date would need two lines: below a long title, the second would lie on the price.
static std::string DateInOneLine(float day) {
    constexpr std::size_t room = 12;  // letters
    const std::string date = LocaleManager::formatDate(day);
    // A date of 12 letters stays as it is; one of 13 is formatted again in the short form.
    return Letters::Count(date) <= room ? date : LocaleManager::formatDate(day, "default", true);
}

void UIGameItemBox::Fill(const DAO::Gaming_game& game) {
    const float today = Engine::Get()->current_day;
    title->text = GetObject().name = game.Name;
    imagePlatform->picture = GamingPlatformDAO::GetConsoleLogo(game.Id_platform);
    const std::string console =
        Library::getConsoleFullName(GamingPlatformDAO::GetConsoleEnumName(game.Id_platform));
    // Any state other than `NotOwned` counts as having the console. A missing one changes the
    // text, its tone and the tooltip, but does not stop the sale here.
    const bool isMissing =
        GamingPlatformDAO::isGamingPlatformOwned(game.Id_platform) == PuchaseState::NotOwned;
    textPlatform->text =
        isMissing ? LocaleManager::getLiteral("shop_needs_console", "name", console) : console;
    textPlatform->tone = isMissing ? Style::bad : Style::ink;
    textPlatform->tooltip =
        isMissing ? LocaleManager::getLiteral("_shelf_needs_console", "name", console) : std::string();
    // Before its launch a game is shown with the stars of its hype, and from the launch day on
    // with those of its rating.
    starsQuality->count =
        float(Library::getNumStarsRating(today < game.Launch_date ? game.Hype : game.Rating));
    ShowHeat(*trend, Library::GetCurrentTrending(game, today), game.Trending_current);
    category->picture = Library::GetGenereSprite(game.Id_genre);
    category->tooltip = Library::getGenreName(game.Id_genre);
    // The callback holds its own copy of `imageItem` instead of `this` and tests it, in case the
    // cover arrives when the box is gone.
    CaratulaGenerator::Instance().GetCaratulaForGame(game,
                                                     [image = imageItem](std::shared_ptr<Picture> cover) {
                                                         if (image) image->picture = std::move(cover);
                                                     });
    SetPrice(float(Library::GetEditionPrice(game)));
    ShowOwnership(game);
}

// Can be called again at any time after `Fill`, as it sets everything that depends on ownership
// anew. The free function `Show` needs its `::`, because the inherited member of that name hides
// it.
void UIGameItemBox::ShowOwnership(const DAO::Gaming_game& game) {
    // Has to come first: the lines below read the button's kind, icon, text and tooltip.
    ShowPurchase(GamingGamesOwnedDAO::isGameOwned(game.Id),
                 ShelfRules::IsLent(&DAO::Gaming_game_owned::Id_game, game.Id));
    // "Yours" stands where the date was, because in some languages it is too long for the place of the price.
    const bool isForSale = button->kind == ButtonKind::Buy;
    ::Show(button, isForSale);
    // Any kind other than `Buy` hides the button, so its text moves here, with a check mark if the
    // button had an icon.
    textLaunchDate->text = isForSale ? DateInOneLine(game.Launch_date)
                                     : Join(button->icon->empty() ? "" : "<icon=check>", button->text.Get());
    textLaunchDate->tone = isForSale ? Style::dim : Style::good;
    // The tooltip moves along with the text, because a hidden button cannot show its own.
    textLaunchDate->tooltip = isForSale ? LocaleManager::getLiteral("shop_tip_date") : button->tooltip.Get();
}
