#include "characters/states/places/PlayerPoseForPhotoState.h"

#include "platform/core/Unbuilt.h"

void PlayerPoseForPhotoState::OnUpdate() {
    UNBUILT;
}
void PlayerPoseForPhotoState::OnEnterState() {
    UNBUILT;
}
void PlayerPoseForPhotoState::OnExitState() {
    UNBUILT;
}
