#include "minigames/arcade/invaders/MiniGameInvadersPlayer.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(MiniGameInvadersPlayer, prefabFire, srcSimpleFire, srcDoubleFire)

void MiniGameInvadersPlayer::OnEnable() {
    UNBUILT;
}
void MiniGameInvadersPlayer::OnDisable() {
    UNBUILT;
}
void MiniGameInvadersPlayer::StartGame() {
    UNBUILT;
}
void MiniGameInvadersPlayer::FixedUpdate() {
    UNBUILT;
}
void MiniGameInvadersPlayer::OnNavigate(float, float, float, float) {
    UNBUILT;
}
void MiniGameInvadersPlayer::Fire() {
    UNBUILT;
}
void MiniGameInvadersPlayer::OnTriggerEnter2D(const platform::Collision2D&) {
    UNBUILT;
}
