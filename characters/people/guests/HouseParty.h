// A party in the player's own house. It lasts as long as its event; then the game dismisses the guests.
#pragma once

namespace HouseParty {

void Begin();  // of the event that the player has dressed for
void End();

}  // namespace HouseParty
