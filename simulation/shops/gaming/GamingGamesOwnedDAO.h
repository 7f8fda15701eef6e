// The games on the player's shelf.
#pragma once
#include <cstdint>
#include <string>
#include <vector>

namespace DAO {
struct Gaming_game_owned;
}  // namespace DAO
enum class PuchaseState : int;

class GamingGamesOwnedDAO {
public:
    using Owneds = std::vector<DAO::Gaming_game_owned*>;
    static void AddPurchasedGame(std::int64_t id, PuchaseState state, bool borrowed = false);
    static void setGameOwnedState(std::int64_t id, PuchaseState state);
    static PuchaseState isGameOwned(std::int64_t id);
    static Owneds GetGamesOwned();
    static Owneds GetGamesOwned(PuchaseState state);
    static bool HasGameForConsole(std::int64_t platform);
    static bool IsUsedByActiveStory(std::int64_t id);
    static void RemoveGame(std::int64_t id);
    static void FreeBorrowedGame(std::int64_t id);
    static void UpdateOwneds();
    static int FreeGamesSpace();         // below 0: the shop also sells games that no longer fit
    static std::string HowToMakeRoom();  // a sentence; empty if there is room for another game
};
