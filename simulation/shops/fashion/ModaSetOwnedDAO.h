// The outfits that the player has.
#pragma once
#include <cstdint>
#include <string>
#include <vector>

namespace DAO {
struct Moda_set_owned;
}  // namespace DAO
enum class PuchaseState : int;

class ModaSetOwnedDAO {
public:
    using Owneds = std::vector<DAO::Moda_set_owned*>;
    static void AddPurchasedSet(std::int64_t id, PuchaseState state, bool borrowed = false);
    static void SetSetOwnedState(std::int64_t id, PuchaseState state);
    static PuchaseState isSetOwned(std::int64_t id);
    static Owneds GetSetsOwned();
    static Owneds GetSetsOwned(PuchaseState state);
    static int GetSetsOwnedCount();
    static bool IsUsedByActiveStory(std::int64_t id);
    static void FreeBorrowedSet(std::int64_t id);
    static int FreeSetsSpace();          // below 0: more outfits were sewn than the shelf is meant for
    static std::string HowToMakeRoom();  // a sentence; empty if there is room for another outfit
};
