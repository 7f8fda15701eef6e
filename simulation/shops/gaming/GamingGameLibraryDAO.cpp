#include "simulation/shops/gaming/GamingGameLibraryDAO.h"

#include "platform/core/Unbuilt.h"

void GamingGameLibraryDAO::Init() {
    // Games with Id_company 0 take that of their platform.
    UNBUILT;
}
void GamingGameLibraryDAO::createLibrary(std::int64_t savegame) {
    // GenerateDefaultGames, GenerateLaunchGames; then the player owns the first game on sale for the PC
    // (32), or a new one if there is none.
    UNBUILT;
}
void GamingGameLibraryDAO::GenerateDefaultGames(std::int64_t savegame) {
    // A Gaming_game for each Gaming_game_default: State and Sales 0, Trending_current = Trending_start,
    // Id_default, and the company of its platform.
    UNBUILT;
}
void GamingGameLibraryDAO::GenerateLaunchGames(std::int64_t savegame) {
    // GenerateConsoleGames on day -7 for each platform on sale on day 0, instruments left out.
    UNBUILT;
}
void GamingGameLibraryDAO::GenerateConsoleGames(const DAO::Gaming_platform& platform, float day,
                                                std::int64_t savegame, float traction) {
    // One to three new games, of every genre but 13.
    UNBUILT;
}
GamingGameLibraryDAO::Game GamingGameLibraryDAO::GenerateNewRandomgame(const DAO::Gaming_platform& platform,
                                                                       float day, const Genres& genres,
                                                                       std::int64_t savegame,
                                                                       bool isConsoleLaunch, float traction) {
    // Hype: the mean of 4 draws from 0 to 14, within 0 and 10. Rating: the same; but with Hype from 7 on,
    // a draw from 0 to 10 decides: from 7 on the four lie in 0 to 9, else in 5 to 14. Curve: a random
    // one, its growth + (Rating - 5); below 0 it is 0 and turns 2 days earlier. Start: (traction / 100 *
    // .5 + .5) * (the curve's start + 2 * (Rating - 5)), both within 0 and 100; a traction below 0 is the
    // platform's. Launched 5 days later, retired 20000 days later. Price: mobile .99 to 10.99; else by
    // turns 12.99 to 34.99 and 49.99 or 59.99.
    return UNBUILT;
}
platform::Routine GamingGameLibraryDAO::Update(float current_date, int day, std::int64_t savegame,
                                               float delta) {
    // UpdateConsoles, UpdateGames, GenerateNewGames.
    return UNBUILT;
}
void GamingGameLibraryDAO::UpdateConsoles(float current_date, int day, std::int64_t savegame) {
    // A platform announced today brings games (traction 0) and a line in the agenda; one that retires
    // today takes its games along; its retirement is announced before.
    UNBUILT;
}
void GamingGameLibraryDAO::UpdateGames(float current_date, float delta) {
    // Trends rise until Launch_date + Trending_date_change, then fall; at 20 or less the game retires.
    UNBUILT;
}
void GamingGameLibraryDAO::GenerateNewGames(float current_date, std::int64_t savegame) {
    // For each platform on sale and each retro one that the player owns: a new game if fewer than (0 to
    // 2) + the house + 2 of its games have a trend above 30.
    UNBUILT;
}
GamingGameLibraryDAO::Game GamingGameLibraryDAO::GetGameForID(std::int64_t id) {
    return UNBUILT;
}
const GamingGameLibraryDAO::Genres& GamingGameLibraryDAO::Generes() {
    UNBUILT;
    static GamingGameLibraryDAO::Genres none;
    return none;
}
GamingGameLibraryDAO::Games GamingGameLibraryDAO::GetActiveGames(float day, std::int64_t savegame,
                                                                 ESortBy sort,
                                                                 const std::vector<GamingGameGenre>& genres,
                                                                 const std::vector<int>& platforms) {
    // Out and not retired; of these genres and platforms if there are any; the best first.
    return UNBUILT;
}
GamingGameLibraryDAO::Games GamingGameLibraryDAO::GetNotOwnedGames() {
    return UNBUILT;
}
GamingGameLibraryDAO::Games GamingGameLibraryDAO::GetActiveNotOwnedGames() {
    // Out, not retired, on a platform that is out, isn't an instrument and stays 10 days more; on any
    // platform if there is no such one.
    return UNBUILT;
}
GamingGameLibraryDAO::Games GamingGameLibraryDAO::GetActiveNotOwnedGamesForOwnedConsoles() {
    return UNBUILT;
}
GamingGameLibraryDAO::Games GamingGameLibraryDAO::GetCommingNotOwnedGames() {
    // Those that come out today or later.
    return UNBUILT;
}
GamingGameLibraryDAO::Games GamingGameLibraryDAO::GetOwnedGames(int start, int limit) {
    // Purchased ones, the newest row first, without lent ones that no story needs.
    return UNBUILT;
}
int GamingGameLibraryDAO::GetOwnedGamesCount() {
    return UNBUILT;
}
int GamingGameLibraryDAO::GetCurrentTrending(const DAO::Gaming_game& game, float day) {
    // 0 up to the launch. Up to Trending_date_change days: 1 above 40, 0 above 0, else -1. Later: 1 above
    // 70, 0 above 50, else -1.
    return UNBUILT;
}
int GamingGameLibraryDAO::GetEditionPrice(const DAO::Gaming_game& game) {
    // Price * (1 - OffPrice / 100 - .15 from company level 2 on), rounded half to even. Plain while a
    // scene loads.
    return UNBUILT;
}
int GamingGameLibraryDAO::getNumStarsRating(std::int64_t rating) {
    // Half of it, at least 1.
    return UNBUILT;
}
std::string GamingGameLibraryDAO::getRandomName(std::int64_t genre) {
    return UNBUILT;
}
std::string GamingGameLibraryDAO::getGenreName(std::int64_t genre) {
    // "game_genre_" + its name in small letters.
    return UNBUILT;
}
GamingGameLibraryDAO::Sprite GamingGameLibraryDAO::GetGenereSprite(std::int64_t genre) {
    // From "Generes/Iconos generos", by its name.
    return UNBUILT;
}
bool GamingGameLibraryDAO::SendCompanyPresent(std::int64_t idCompany) {
    // With room in the house: marks the present as collected, delivers a game of the company, true. Else
    // the alert "_shop_no_game_space_text", unless a popup or the tutorial is open.
    return UNBUILT;
}
GamingGameLibraryDAO::Platforms GamingGameLibraryDAO::GetActivePlatforms(float day) {
    return UNBUILT;
}
GamingGameLibraryDAO::Platforms GamingGameLibraryDAO::GetActiveConsoles(float day) {
    return UNBUILT;
}
GamingGameLibraryDAO::Platforms GamingGameLibraryDAO::GetActiveTablets(float day) {
    return UNBUILT;
}
std::string GamingGameLibraryDAO::getConsoleBrand(std::string_view name) {
    // "console_brand_" + the name in small letters.
    return UNBUILT;
}
std::string GamingGameLibraryDAO::getConsoleModel(std::string_view name) {
    // "console_name_" + the name in small letters.
    return UNBUILT;
}
std::string GamingGameLibraryDAO::getConsoleFullName(std::string_view name) {
    // Brand and model; of ConsoleB1G2 only the model.
    return UNBUILT;
}
float GamingGameLibraryDAO::GetConsolePrice(const DAO::Gaming_platform& console, float day) {
    // From the full price at its launch down to half of it at its retirement; * (1 - OffPrice / 100 - .15
    // from company level 2 on); at least min_console_price_reward; rounded half to even. Plain while a
    // scene loads.
    return UNBUILT;
}
float GamingGameLibraryDAO::getConsoleTrending(const DAO::Gaming_platform& console, float day) {
    // d: days since its launch. a = 0 before it, else (100 / (d / life * 750)^.3 + 30) / 100; life ends
    // in 600 days if it retires after 90000. Retro: a = (100 / (12000 / d)^.3 + 30) / 100. Result: (1.5 a
    // + 2 * traction / 100 * .5) * .5.
    return UNBUILT;
}
std::map<std::int64_t, float> GamingGameLibraryDAO::GetTractionsPlatforms(const Platforms& platforms) {
    // Each one's share of all of them.
    return UNBUILT;
}
