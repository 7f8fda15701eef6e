#include "minigames/arcade/flappy/FlappyPlayer.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(FlappyPlayer, JumpForce)

void FlappyPlayer::OnEnable() {
    UNBUILT;
}
void FlappyPlayer::Update() {
    UNBUILT;
}
void FlappyPlayer::FixedUpdate() {
    UNBUILT;
}
void FlappyPlayer::OnCollisionEnter2D(const platform::Collision2D&) {
    UNBUILT;
}
void FlappyPlayer::StartGame() {
    UNBUILT;
}
void FlappyPlayer::EndGame() {
    UNBUILT;
}
void FlappyPlayer::AddForceUp() {
    UNBUILT;
}
