// The recipes that the player has.
#pragma once
#include <cstdint>
#include <vector>

namespace DAO {
struct Cocina_receta_owned;
}  // namespace DAO
enum class PuchaseState : int;

class CocinaRecetaOwnedDAO {
public:
    using Owneds = std::vector<DAO::Cocina_receta_owned*>;
    static void AddPurchasedReceta(std::int64_t id, PuchaseState state, bool borrowed = false);
    static void SetRecetaOwnedState(std::int64_t id, PuchaseState state);
    static PuchaseState isRecetaOwned(std::int64_t id);
    static Owneds GetRecetasOwned();
    static Owneds GetRecetasOwned(PuchaseState state);
    static bool IsUsedByActiveStory(std::int64_t id);
    static void FreeBorrowedReceta(std::int64_t id);
    static int FreeRecetasSpace();       // below 0: more were invented than the cookbook is meant for
    static std::string HowToMakeRoom();  // a sentence; empty if there is room for another recipe
};
