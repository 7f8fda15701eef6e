// Finds games and platforms, and their prices. GameMakers.cpp creates new games.
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"

#include <cmath>

#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Gaming_game_owned.h"
#include "data/tables/Gaming_platform.h"
#include "data/tables/Gaming_platforms_owned.h"
#include "platform/core/Text.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/AssetsLoader.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/Discounts.h"
#include "simulation/shops/Genres.h"
#include "simulation/shops/Popularity.h"
#include "simulation/shops/Shelf.h"
#include "simulation/shops/gaming/GamingGamesOwnedDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"

using DAO::DAOExcel;
using DAO::Gaming_game;
using DAO::Gaming_platform;
using Library = GamingGameLibraryDAO;
using platform::Lower;
using PlatformType = GamingPlatformDAO::PlatformType;
using OnShelf =
    Shelf<DAO::Gaming_game_owned, &DAO::Gaming_game_owned::Id_game, &DAO::Gaming_game_owned::Purchasestate>;

namespace {

constexpr float staysLongEnough = 10;  // days that a platform must still be sold, or its games aren't offered

using Popularity::Today;

// The games for these platforms that pass the test. An empty list stands for all platforms.
template <class Test>
Library::Games OnOneOf(const Library::Platforms& platforms, Test&& test) {
    return DAOExcel::Gaming_game->FillData([&](const Gaming_game& game) {
        return test(game) && (platforms.empty() || std::ranges::any_of(platforms, [&](auto* platform) {
                                  return std::int64_t(platform->Id) == game.Id_platform;
                              }));
    });
}

bool IsOwned(const Gaming_game& game) {
    return GamingGamesOwnedDAO::isGameOwned(std::int64_t(game.Id)) != PuchaseState::NotOwned;
}
bool IsOnSale(const Gaming_platform& platform, float day) {
    return platform.Launch_date <= day && day <= platform.Retire_date;
}
bool Is(const Gaming_platform& platform, PlatformType type) {
    return platform.Platform_type == std::int64_t(type);
}

}  // namespace

// ---- Games.

Library::Game Library::GetGameForID(std::int64_t id) {
    const Game game = DAOExcel::Gaming_game->getByid(id);
    if (!game) platform::LogWarning("there is no game with the id ", id);
    return game;
}
const Library::Genres& Library::Generes() {
    return GenresOf(ChannelType::Gaming);
}

Library::Games Library::GetActiveGames(float day, ESortBy sort, const std::vector<GamingGameGenre>& genres,
                                       const std::vector<int>& platforms) {
    const auto isWanted = [](const auto& wanted, std::int64_t value) {
        return wanted.empty() ||
               std::ranges::any_of(wanted, [&](auto one) { return std::int64_t(one) == value; });
    };
    Games games = DAOExcel::Gaming_game->FillData([&](const Gaming_game& game) {
        return game.Launch_date <= day && day <= game.Retire_date && isWanted(genres, game.Id_genre) &&
               isWanted(platforms, game.Id_platform);
    });
    std::ranges::stable_sort(games, std::greater{}, [sort](const Gaming_game* game) {
        return sort == ESortBy::Score      ? float(game->Rating)
               : sort == ESortBy::Trending ? game->Trending_current
               : sort == ESortBy::Date     ? game->Launch_date
                                           : 0;
    });
    return games;
}
Library::Games Library::GetNotOwnedGames() {
    return DAOExcel::Gaming_game->FillData([](const Gaming_game& game) { return !IsOwned(game); });
}
Library::Games Library::GetActiveNotOwnedGames() {
    const float today = Today();
    const Platforms platforms = DAOExcel::Gaming_platform->FillData([&](const Gaming_platform& platform) {
        return IsOnSale(platform, today) && !Is(platform, PlatformType::Instrument) &&
               platform.Retire_date >= today + staysLongEnough;
    });
    return OnOneOf(platforms,
                   [&](const Gaming_game& game) { return Popularity::IsOut(game, today) && !IsOwned(game); });
}
Library::Games Library::GetActiveNotOwnedGamesForOwnedConsoles() {
    Games games = GetActiveNotOwnedGames();
    std::erase_if(games, [](const Gaming_game* game) {
        return GamingPlatformDAO::isGamingPlatformOwned(game->Id_platform) == PuchaseState::NotOwned;
    });
    return games;
}
Library::Games Library::GetCommingNotOwnedGames() {
    const float today = Today();
    const Platforms platforms = DAOExcel::Gaming_platform->FillData([&](const Gaming_platform& platform) {
        return platform.Launch_date <= today && !Is(platform, PlatformType::Instrument);
    });
    return OnOneOf(platforms,
                   [&](const Gaming_game& game) { return game.Launch_date >= today && !IsOwned(game); });
}
// Whether a first look at this game is still worth filming: the game will be new in three days, when the
// video can be ready, and the channel has no video about it yet.
bool Library::IsNewEnough(const Gaming_game& game) {
    constexpr float newFor = 15, daysToFilm = 3;
    return Today() + daysToFilm < game.Launch_date + newFor &&
           ChannelDAO::GetNumberVideosDonePerEntity(ChannelDAO::getChannel()->Id, game.Id) == 0;
}
Library::Games Library::GetOwnedGames(int start, int limit) {
    Games games;
    for (const DAO::Gaming_game_owned* owned : OnShelf::OnShow())
        if (const Game game = GetGameForID(owned->Id_game)) games.push_back(game);
    games.erase(games.begin(), games.begin() + std::clamp(start, 0, int(games.size())));
    if (limit >= 0 && limit < int(games.size())) games.resize(std::size_t(limit));
    return games;
}
int Library::GetOwnedGamesCount() {
    return int(OnShelf::OnShow().size());
}

int Library::GetCurrentTrending(const Gaming_game& game, float day) {
    return Popularity::Direction(game, day);
}
int Library::GetEditionPrice(const Gaming_game& game) {
    if (Discounts::ArePricesPlain()) return int(game.Price);
    return int(
        Discounts::RoundToEven(game.Price * (1 - Discounts::Talent() - Discounts::Company(game.Id_company))));
}
int Library::getNumStarsRating(std::int64_t rating) {
    return Popularity::Stars(rating);
}
std::string Library::getGenreName(std::int64_t genre) {
    return LocaleManager::getLiteral("game_genre_" + Lower(platform::NameOf(GamingGameGenre(genre))));
}
Library::Sprite Library::GetGenereSprite(std::int64_t genre) {
    const std::string_view name = platform::NameOf(GamingGameGenre(genre));
    Sprite icon = AssetsLoader::Instance().GetImage("Generes/Iconos generos", name).sprite;
    if (!icon) platform::LogError("genere sprite not found: ", name);
    return icon;
}

// ---- Platforms.

Library::Platforms Library::GetActivePlatforms(float day) {
    return DAOExcel::Gaming_platform->FillData([&](const Gaming_platform& platform) {
        return IsOnSale(platform, day) && !Is(platform, PlatformType::Instrument);
    });
}
bool Library::IsPlatformOnSale(std::int64_t platform) {
    return std::ranges::count(GetActivePlatforms(Today()), platform, &Gaming_platform::Id) > 0;
}
Library::Platforms Library::GetActiveConsoles(float day) {
    return DAOExcel::Gaming_platform->FillData([&](const Gaming_platform& platform) {
        return IsOnSale(platform, day) && Is(platform, PlatformType::Console);
    });
}
Library::Platforms Library::GetActiveTablets(float day) {
    return DAOExcel::Gaming_platform->FillData([&](const Gaming_platform& platform) {
        return IsOnSale(platform, day) && Is(platform, PlatformType::Tablet);
    });
}
std::string Library::getConsoleBrand(std::string_view name) {
    return LocaleManager::getLiteral("console_brand_" + Lower(name));
}
std::string Library::getConsoleModel(std::string_view name) {
    return LocaleManager::getLiteral("console_name_" + Lower(name));
}
std::string Library::getConsoleFullName(std::string_view name) {
    if (name == "ConsoleB1G2") return getConsoleModel(name);
    return getConsoleBrand(name) + ' ' + getConsoleModel(name);
}

// Consoles lose up to half of their price while the shops sell them.
float Library::GetConsolePrice(const Gaming_platform& console, float day) {
    if (Discounts::ArePricesPlain()) return console.Price;
    const float life = console.Retire_date - console.Launch_date;
    const float age = life > 0 ? std::clamp((day - console.Launch_date) / life, 0.f, 1.f) : 0;
    const float price =
        console.Price * (1 - age / 2) * (1 - Discounts::Talent() - Discounts::Company(console.Id_company));
    const auto least = DAOExcel::Game_balance->getByid("min_console_price_reward");
    return Discounts::RoundToEven(std::max(price, least ? float(least->Value) : 1.f));
}

float Library::getConsoleTrending(const Gaming_platform& console, float day) {
    const float days = day - console.Launch_date;
    const auto wear = [](float age) { return (100 / std::pow(age, .3f) + 30) / 100; };
    float interest = 0;
    if (console.Retire_date < 0)
        interest = wear(12000 / std::max(days, 1.f));
    else if (days >= 0)
        interest = wear(
            std::max(days, .1f) /
            ((console.Retire_date > 90000 ? day + 600 : console.Retire_date) - console.Launch_date) * 750);
    return (1.5f * interest + 2 * console.Traction / 100 * .5f) * .5f;
}
std::map<std::int64_t, float> Library::GetTractionsPlatforms(const Platforms& platforms) {
    float sum = 0;
    for (const Gaming_platform* platform : platforms) sum += platform->Traction;
    std::map<std::int64_t, float> shares;
    for (const Gaming_platform* platform : platforms)
        shares[std::int64_t(platform->Id)] = sum > 0 ? platform->Traction / sum : platform->Traction;
    return shares;
}
