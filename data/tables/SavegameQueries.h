// What the header of a save tells, and what is changed in it after the game was lost.
#pragma once

namespace DAO {

struct Savegame;

bool IsBankrupt(const Savegame& game);  // two months are unpaid
bool IsExpelled(const Savegame& game);  // three exams failed
bool IsLost(const Savegame& game);      // one of these: it is over

// Lets the player go on from this save after losing the game. Returns false if even this save is bankrupt.
bool Forgive(Savegame& game);

}  // namespace DAO
