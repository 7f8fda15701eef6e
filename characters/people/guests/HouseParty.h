// A party in the player's own house. It lasts as long as its event; then the game dismisses the guests.
// Whoever closes the game meanwhile finds it as it was.
#pragma once

#include "platform/core/Ref.h"

class PlayerStateManager;

namespace HouseParty {

void Begin();                            // of the event that the player has dressed for
void Join(PlayerStateManager& visitor);  // who was here before it began
void End();                              // Game::DismissFriendsParty then sends the guests home
void TellItIsOver();                     // once the guests have left
void Note();                             // into the rows of a save
void GoOn();                             // in a house that was loaded; its guests are among the GuestsInHouse
bool GoesHome(const platform::Ref<PlayerStateManager>& guest);  // as soon as the star has finished with them
bool MeetsTheStar(const PlayerStateManager& guest);  // talks or dances with the star, who may still be coming
// True if this guest meets the star, or has a video with the star that isn't filmed yet.
bool IsWithTheStar(const PlayerStateManager& guest);

}  // namespace HouseParty
