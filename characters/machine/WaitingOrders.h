// What the player's star was told to do and hasn't finished: a save keeps it, and the star is told again in
// the house that was loaded.
#pragma once

class PlayerStateManager;

namespace WaitingOrders {

void Note(const PlayerStateManager& star);  // into the rows of a save
void GiveAgain(PlayerStateManager& star);

}  // namespace WaitingOrders
