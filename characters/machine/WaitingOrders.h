// What the player's star was told to do and hasn't finished, and where they stood: a save keeps it, and they
// stand there and are told again in the house that was loaded. After an evening out, too, they are told
// again.
#pragma once

class PlayerStateManager;

namespace WaitingOrders {

void Note(const PlayerStateManager& star);       // into the rows of a save
void NotePlace(const PlayerStateManager& star);  // in the house, too
void LayAside(const PlayerStateManager& star);   // who goes out
void NoteLaidAside();                            // into the rows of a save that is made there
void ForgetVideo();                              // of the star who is out, because it was thrown away there
void PutBack(PlayerStateManager& star);          // to that place
void GiveAgain(PlayerStateManager& star);

}  // namespace WaitingOrders
