// What the header of a save tells.
#pragma once

namespace DAO {

struct Savegame;

bool IsBankrupt(const Savegame& game);  // two months are unpaid
bool IsExpelled(const Savegame& game);  // three exams failed
bool IsLost(const Savegame& game);      // one of these: it is over

}  // namespace DAO
