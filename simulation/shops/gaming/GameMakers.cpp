// Creates new games, and retires those that are out of fashion. See GamingGameLibraryDAO.h.
#include "data/DAOExcel.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Gaming_game_default.h"
#include "data/tables/Gaming_genre.h"
#include "data/tables/Gaming_name_generation.h"
#include "data/tables/Gaming_platform.h"
#include "platform/core/Random.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/AgendaDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/shops/Popularity.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/Words.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingGamesOwnedDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/video/VideoType.h"

using DAO::DAOExcel;
using DAO::Gaming_game;
using DAO::Gaming_platform;
using Library = GamingGameLibraryDAO;
using platform::Random;

namespace {

constexpr std::int64_t platformGenre = 13;  // a genre for consoles, not for games
constexpr int videoTypes = 32;
constexpr float comesOutIn = 5, staysFor = 20000,  // days
    popular = 30;                                  // above this, on a scale from 0 to 100, a game is popular

template <std::size_t count>
float OneOf(const float (&prices)[count]) {
    return prices[Random::Shared().Index(count)];
}
// Cheap and expensive games take turns; games for phones cost less than both.
float DrawPrice(const Gaming_platform& platform) {
    constexpr float cheap = 12.99f, dear = 49.99f;
    if (platform.Is_mobile == 1) return OneOf({.99f, 1.99f, 2.99f, 5.99f, 10.99f});
    bool wasCheap = false;
    for (const Gaming_game* game : DAOExcel::Gaming_game->fill())
        if (game->Id_default == 0 && game->Price >= cheap) wasCheap = game->Price < dear;
    return wasCheap ? OneOf({dear, 59.99f}) : OneOf({cheap, 24.99f, 34.99f});
}
// The names of the newest games. Their words aren't drawn again, because a shop shows these games together.
std::string NewestNames() {
    constexpr std::size_t count = 26;
    const auto games = DAOExcel::Gaming_game->fill();
    std::string names;
    for (std::size_t i = games.size() - std::min(count, games.size()); i < games.size(); ++i)
        names += games[i]->Name + '\n';
    return names;
}
std::string NoVideosYet() {
    std::string counts = "0";
    for (int i = 1; i < videoTypes; ++i) counts += ",0";
    return counts;
}
Library::Genres RealGenres() {
    Library::Genres genres = Library::Generes();
    std::erase_if(genres, [](const DAO::Gaming_genre* genre) { return genre->Id == platformGenre; });
    return genres;
}
bool IsToday(float date, int day) {
    return int(std::floor(date)) == day;
}
void TellOfLastDay(const Gaming_platform& platform) {
    News news(News::EType::NEWS);
    news.title = LocaleManager::getLiteral("_notification_console_remove_title");
    news.des = LocaleManager::getLiteral("_notification_console_remove_desc", "console_name",
                                         Library::getConsoleFullName(platform.Name), "date",
                                         LocaleManager::formatDate(platform.Retire_date));
    news.waitTime = 0;
    news.until = platform.Retire_date;
    news.callback = [](ShownNews& box) { box.HideNotification(2); };
    news.sprite = GamingPlatformDAO::GetPlatformImage(platform);
    news.color = News::eventcolor::yellow;
    Ui::Tell(std::move(news));
}

}  // namespace

// ---- Games that exist from the start.

void Library::Init() {
    for (Gaming_game* game : DAOExcel::Gaming_game->fill())
        if (game->Id_company == 0)
            if (const auto platform = GamingPlatformDAO::GetPlatformById(game->Id_platform))
                game->Id_company = platform->Id_company;
}
void Library::createLibrary(std::int64_t savegame) {
    GenerateDefaultGames(savegame);
    GenerateLaunchGames(savegame);
    const platform::Ref<Engine> engine = Engine::Get();
    const float today = engine ? engine->current_day : 0;
    for (const Gaming_game* game : DAOExcel::Gaming_game->fill())
        if (game->Id_platform == GamingPlatformDAO::pc && Popularity::IsOut(*game, today))
            return GamingGamesOwnedDAO::AddPurchasedGame(std::int64_t(game->Id), PuchaseState::Purchased);
    const Game made = GenerateNewRandomgame(*GamingPlatformDAO::GetPlatformById(GamingPlatformDAO::pc), today,
                                            Generes(), savegame, -1);
    GamingGamesOwnedDAO::AddPurchasedGame(std::int64_t(made->Id), PuchaseState::Purchased);
}
void Library::GenerateDefaultGames(std::int64_t savegame) {
    for (const DAO::Gaming_game_default* from : DAOExcel::Gaming_game_default->fill()) {
        Gaming_game* game = DAOExcel::Gaming_game->New();
        game->Name = from->Name;
        game->Id_genre = from->Id_genre;
        game->Id_platform = from->Id_platform;
        game->Anounce_date = from->Anounce_date;
        game->Launch_date = from->Launch_date;
        game->Retire_date = from->Retire_date;
        game->Hype = from->Hype;
        game->Rating = from->Rating;
        Popularity::SetCurve(*game, {from->Trending_start, from->Trending_grow, from->Trending_decrease,
                                     from->Trending_date_change});
        game->Price = from->Price;
        game->Id_default = from->Id;
        if (const auto platform = GamingPlatformDAO::GetPlatformById(from->Id_platform))
            game->Id_company = platform->Id_company;
        game->Id_savegame = savegame;
        game->Save();
    }
}
void Library::GenerateLaunchGames(std::int64_t savegame) {
    for (const Gaming_platform* platform : GetActivePlatforms(0))
        GenerateConsoleGames(*platform, -7, savegame, -1);
}

// ---- Creating games.

void Library::GenerateConsoleGames(const Gaming_platform& platform, float day, std::int64_t savegame,
                                   float traction) {
    for (int i = Random::Shared().Range(1, 4); i > 0; --i)
        GenerateNewRandomgame(platform, day, RealGenres(), savegame, traction);
}

Library::Game Library::GenerateGameFor(const Gaming_platform& platform) {
    return GenerateNewRandomgame(platform, Engine::Get()->current_day, RealGenres(), Engine::savegame, -1);
}

Library::Game Library::GenerateNewRandomgame(const Gaming_platform& platform, float day, const Genres& genres,
                                             std::int64_t savegame, float traction) {
    Gaming_game* game = DAOExcel::Gaming_game->New();
    game->Id_genre = genres.at(Random::Shared().Index(genres.size()))->Id;
    game->Name = Words::Unused(*DAOExcel::Gaming_game, [game] { return getRandomName(game->Id_genre); });
    game->Id_platform = platform.Id;
    game->Id_company = platform.Id_company;
    game->Hype = Popularity::Centred(0, 14);
    game->Rating = Popularity::RatingFor(int(game->Hype));
    const float pull = (traction < 0 ? platform.Traction : traction) / 100 * .5f + .5f;
    Popularity::SetCurve(*game, Popularity::DrawCurve(float(game->Rating - 5), pull));
    game->Anounce_date = day;
    game->Launch_date = day + comesOutIn;
    game->Retire_date = day + staysFor;
    game->Price = DrawPrice(platform);
    game->Num_types_video_done = NoVideosYet();
    game->Id_savegame = savegame;
    game->Save();
    return game;
}

std::string Library::getRandomName(std::int64_t genre) {
    // Two of these words fit into one line on a shop's card, which has room for two lines.
    constexpr std::size_t shortWord = 9;
    const std::string newest = NewestNames();
    const int places = Random::Shared().Range(0, 10) > 6 ? 3 : 2;
    return Words::Join(ChannelType::Gaming, places, [&](const DAO::Gaming_name_generation& word) {
        return (word.Genre == 0 || word.Genre == genre) && newest.find(word.Name) == std::string::npos &&
               (places < 3 || word.Position == 3 || word.Name.size() <= shortWord);
    });
}

// ---- What changes every day.

platform::Routine Library::Update(float current_date) {
    UpdateConsoles(current_date, int(current_date), Engine::savegame);
    co_await platform::NextFrame();
    UpdateGames(current_date);
    co_await platform::NextFrame();
    GenerateNewGames(current_date, Engine::savegame);
}

void Library::UpdateConsoles(float current_date, int day, std::int64_t savegame) {
    for (const Gaming_platform* platform : DAOExcel::Gaming_platform->fill()) {
        if (IsToday(platform->Anounce_date, day)) {
            GenerateConsoleGames(*platform, current_date, savegame, 0);
            if (const platform::Ref<Engine> engine = Engine::Get())
                engine->agendaDAO->InsertNewRow(std::floor(platform->Launch_date), day,
                                                "_agenda_new_platform", AgendaDAORowType::release_platform,
                                                std::to_string(std::int64_t(platform->Id)));
        }
        if (IsToday(platform->Anounce_retire_date, day)) TellOfLastDay(*platform);
        if (!IsToday(platform->Retire_date, day)) continue;
        for (Gaming_game* game : DAOExcel::Gaming_game->fill())
            if (game->Id_platform == std::int64_t(platform->Id) && game->Retire_date > current_date)
                game->Retire_date = current_date;
    }
}
void Library::UpdateGames(float current_date) {
    Popularity::Update(DAOExcel::Gaming_game->fill(), current_date);
}

// Creates a game for each platform that has too few popular games. In later houses, each should
// have more of them.
void Library::GenerateNewGames(float current_date, std::int64_t savegame) {
    Platforms platforms = GetActivePlatforms(current_date);
    for (const Gaming_platform* retro : GamingPlatformDAO::GetRetroOwned()) platforms.push_back(retro);
    std::map<std::int64_t, int> popularOn;
    for (const Gaming_game* game : DAOExcel::Gaming_game->fill())
        popularOn[game->Id_platform] += game->Launch_date <= current_date &&
                                        game->Retire_date > current_date - 7 &&
                                        game->Trending_current > popular;
    const platform::Ref<Engine> engine = Engine::Get();
    const Genres genres = RealGenres();
    for (const Gaming_platform* platform : platforms)
        if (popularOn[std::int64_t(platform->Id)] <
            Random::Shared().Range(0, 3) + (engine ? engine->current_house : 0) + 2)
            GenerateNewRandomgame(*platform, current_date, genres, savegame, -1);
}

bool Library::SendCompanyPresent(std::int64_t idCompany) {
    const platform::Ref<Engine> engine = Engine::Get();
    if (const std::string full = GamingGamesOwnedDAO::HowToMakeRoom(); !full.empty()) {
        Ui::ShowAlertUnlessPopup(full);
        return false;
    }
    CompanyDAO::CollectCompanyPresent(idCompany);
    Games games = GetActiveNotOwnedGames();
    std::erase_if(games, [&](const Gaming_game* game) { return game->Id_company != idCompany; });
    Game present = games.empty() ? Game() : Game(games[Random::Shared().Index(games.size())]);
    if (!present) {
        Platforms platforms = GetActivePlatforms(engine->current_day);
        const auto own = std::ranges::find(platforms, idCompany, &Gaming_platform::Id_company);
        const Gaming_platform& platform =
            own != platforms.end() ? **own : *GamingPlatformDAO::GetPlatformById(GamingPlatformDAO::pc);
        present = GenerateNewRandomgame(platform, engine->current_day, RealGenres(), Engine::savegame, -1);
    }
    engine->CompanyGamePresent(*present);
    return true;
}
