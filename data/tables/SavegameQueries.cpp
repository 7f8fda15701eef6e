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

}  // namespace DAO
