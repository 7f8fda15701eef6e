// Seats in a hall. A seat's `trStart` is where one stands before it, looking ahead.
#pragma once

class PlayerStateManager;
class TActionObject;

namespace Seating {

void SendTo(PlayerStateManager& character, TActionObject& seat);  // walks there; other orders wait
void PutOn(PlayerStateManager& character, TActionObject& seat);   // has been sitting there all along

}  // namespace Seating
