// The player's best phone, in a character's left hand.
#pragma once

class PlayerStateManager;

namespace HeldPhone {

void Take(PlayerStateManager& character);
void PutAway(PlayerStateManager& character, float afterSeconds = .25f);  // when the hand has sunk
void SetVisible(PlayerStateManager& character, bool visible);

}  // namespace HeldPhone
