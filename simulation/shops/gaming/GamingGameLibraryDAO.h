// All games of this run: those that come out day by day, what they are called, and how they do.
#pragma once
#include <cstdint>
#include <map>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "data/Link.h"
#include "platform/core/Enum.h"
#include "platform/core/Routine.h"

namespace platform {
class Picture;
}  // namespace platform
namespace DAO {
// The games, genres and platforms are only declared here, since the class uses them through
// pointers, references and `Link`. Code that reads a field must include the table's own header,
// such as data/tables/Gaming_game.h.
struct Gaming_game;
struct Gaming_genre;
struct Gaming_platform;
}  // namespace DAO

// Everything is static, so there is no object to create. `Games`, `Platforms` and `Genres` are
// lists of plain pointers: copying or clearing such a list never copies or deletes a row. Games
// come as pointers that allow changes, but platforms and genres are const here.
class GamingGameLibraryDAO {
public:
    // Counting starts at 1, so `Adventure` is 2 and `Puzzle` is 12, and a genre left at 0 equals
    // none of these values. A new name in the middle would shift the numbers of those after it.
    ENUM_IN_CLASS(GamingGameGenre, int, Action = 1, Adventure, RPG, Simulation, Sports, Strategy, Platforms,
                  Sandbox, Racing, GraphicalAdventure, Casual, Puzzle, GamingPlatform)
    ENUM_IN_CLASS(ESortBy, int, None, Score, Trending, Date)
    using Game = DAO::Link<DAO::Gaming_game>;
    using Games = std::vector<DAO::Gaming_game*>;
    using Platforms = std::vector<const DAO::Gaming_platform*>;
    using Genres = std::vector<const DAO::Gaming_genre*>;
    using Sprite = std::shared_ptr<platform::Picture>;

    static void Init();
    static void createLibrary(std::int64_t savegame);
    static void GenerateDefaultGames(std::int64_t savegame);
    static void GenerateLaunchGames(std::int64_t savegame);
    static void GenerateConsoleGames(const DAO::Gaming_platform& platform, float day, std::int64_t savegame,
                                     float traction);
    // The day is passed in rather than taken from the clock, which lets the caller date a game on
    // another day than today. `GenerateGameFor` has no such parameter.
    static Game GenerateNewRandomgame(const DAO::Gaming_platform& platform, float day, const Genres& genres,
                                      std::int64_t savegame, float traction);
    static Game GenerateGameFor(const DAO::Gaming_platform& platform);  // announced today, of any genre

    // ---- Every day.
    static platform::Routine Update(float current_date);
    static void UpdateConsoles(float current_date, int day, std::int64_t savegame);
    static void UpdateGames(float current_date);
    static void GenerateNewGames(float current_date, std::int64_t savegame);

    // ---- Games.
    static Game GetGameForID(std::int64_t id);
    // This returns a reference, while the lists of games are returned by value. A caller who wants
    // to filter or sort the genres has to copy the list first.
    static const Genres& Generes();
    // The platforms are given as `int`, although ids are 64-bit elsewhere in this class, so a
    // caller who has ids must convert them.
    static Games GetActiveGames(float day, ESortBy sort, const std::vector<GamingGameGenre>& genres,
                                const std::vector<int>& platforms);
    static Games GetNotOwnedGames();
    static Games GetActiveNotOwnedGames();
    static Games GetActiveNotOwnedGamesForOwnedConsoles();
    static Games GetCommingNotOwnedGames();
    static bool IsNewEnough(const DAO::Gaming_game& game);  // for a first look, when it is filmed
    static Games GetOwnedGames(int start, int limit = -1);
    static int GetOwnedGamesCount();
    static int GetCurrentTrending(const DAO::Gaming_game& game, float day);
    static int GetEditionPrice(const DAO::Gaming_game& game);
    static int getNumStarsRating(std::int64_t rating);
    static std::string getRandomName(std::int64_t genre);
    static std::string getGenreName(std::int64_t genre);
    static Sprite GetGenereSprite(std::int64_t genre);
    static bool SendCompanyPresent(std::int64_t idCompany);

    // ---- Platforms. Their names are those of GamingPlatformDAO::GamingPlatform.
    static Platforms GetActivePlatforms(float day);
    static bool IsPlatformOnSale(std::int64_t platform);  // today
    static Platforms GetActiveConsoles(float day);
    static Platforms GetActiveTablets(float day);
    static std::string getConsoleBrand(std::string_view name);
    static std::string getConsoleModel(std::string_view name);
    static std::string getConsoleFullName(std::string_view name);
    static float GetConsolePrice(const DAO::Gaming_platform& console, float day);
    static float getConsoleTrending(const DAO::Gaming_platform& console, float day);
    // A `std::map` holds one value for each key, in rising order of the keys. Look a platform up
    // with `find`, because `[]` would insert a 0 for one that isn't there.
    static std::map<std::int64_t, float> GetTractionsPlatforms(const Platforms& platforms);
};
