#include "world/objects/work/PieceHolder.h"

#include "platform/core/Unbuilt.h"

void PieceHolder::Remember(platform::SceneObject&) {
    UNBUILT;
}
void PieceHolder::Restore(platform::SceneObject&) const {
    UNBUILT;
}
void PieceHolder::GiveToHands(platform::SceneObject&, PlayerStateManager&) {
    UNBUILT;
}
void PieceHolder::TakeBack(platform::SceneObject&, PlayerStateManager&) {
    UNBUILT;
}
