// Opens the pause menu while the player is in another window. A game in which each second counts asks for it
// in every frame, because it would be lost meanwhile.
#pragma once

namespace PauseWhileAway {

void Update();

}  // namespace PauseWhileAway
