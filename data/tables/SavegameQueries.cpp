#include "data/tables/SavegameQueries.h"

#include "data/tables/Savegame.h"

namespace DAO {

bool IsBankrupt(const Savegame& game) {
    return game.Unpayed > 1;
}
bool IsExpelled(const Savegame& game) {
    return game.Failed_exams >= 3;
}
bool IsLost(const Savegame& game) {
    return IsBankrupt(game) || IsExpelled(game);
}

bool Forgive(Savegame& game) {
    if (IsBankrupt(game)) return false;
    game.Unpayed = 0;
    // The save may be from right before the third exam, when it is too late to study. The next failed exam
    // then counts as the second one, and leaves another month.
    game.Failed_exams = std::min<std::int64_t>(game.Failed_exams, 1);
    return true;
}

}  // namespace DAO
