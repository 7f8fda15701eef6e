#include "ui/shops/gaming/UIGameItemBox.h"

#include "data/tables/Gaming_game.h"
#include "data/tables/Gaming_game_owned.h"
#include "platform/scene/ComponentType.h"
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

void UIGameItemBox::Fill(const DAO::Gaming_game& game) {
    const float today = Engine::Get()->current_day;
    title->text = GetObject().name = game.Name;
    imagePlatform->picture = GamingPlatformDAO::GetConsoleLogo(game.Id_platform);
    const std::string console =
        Library::getConsoleFullName(GamingPlatformDAO::GetConsoleEnumName(game.Id_platform));
    const bool isMissing =
        GamingPlatformDAO::isGamingPlatformOwned(game.Id_platform) == PuchaseState::NotOwned;
    textPlatform->text =
        isMissing ? LocaleManager::getLiteral("shop_needs_console", "name", console) : console;
    textPlatform->tone = isMissing ? Style::bad : Style::ink;
    textPlatform->tooltip =
        isMissing ? LocaleManager::getLiteral("_shelf_needs_console", "name", console) : std::string();
    textLaunchDate->text = LocaleManager::formatDate(game.Launch_date);
    starsQuality->count =
        float(Library::getNumStarsRating(today < game.Launch_date ? game.Hype : game.Rating));
    ShowHeat(*trend, Library::GetCurrentTrending(game, today), game.Trending_current);
    category->picture = Library::GetGenereSprite(game.Id_genre);
    category->tooltip = Library::getGenreName(game.Id_genre);
    CaratulaGenerator::Instance().GetCaratulaForGame(game,
                                                     [image = imageItem](std::shared_ptr<Picture> cover) {
                                                         if (image) image->picture = std::move(cover);
                                                     });
    SetPrice(float(Library::GetEditionPrice(game)));
    ShowOwnership(game);
}

void UIGameItemBox::ShowOwnership(const DAO::Gaming_game& game) {
    ShowPurchase(GamingGamesOwnedDAO::isGameOwned(game.Id),
                 ShelfRules::IsLent(&DAO::Gaming_game_owned::Id_game, game.Id));
}
