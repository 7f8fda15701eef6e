// How two stand who do something together. Their movements are made for exactly this: only so hands meet.
#pragma once

class PlayerStateManager;

namespace FaceToFace {

// Each is a frame's worth, and moves only `one`.
void Turn(PlayerStateManager& one, const PlayerStateManager& other);
void KeepDistance(PlayerStateManager& one, const PlayerStateManager& other);

}  // namespace FaceToFace
