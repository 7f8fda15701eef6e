// What saves of the oldest kind need besides their rows: they knew other cards and no story steps.
#pragma once

namespace DAO {

struct Savegame;

void RepairOwnedCardsOnDBChange(const Savegame& save);  // gives the cards that a beginner has
void RepairNarrativaState(const Savegame& save);        // marks the steps done that lead to this house

}  // namespace DAO
