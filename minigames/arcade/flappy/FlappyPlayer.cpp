#include "minigames/arcade/flappy/FlappyPlayer.h"

#include "minigames/arcade/flappy/MiniGameFlappy.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/Body2D.h"

using namespace platform;

COMPONENT(FlappyPlayer, JumpForce, picture)

MiniGameFlappy& FlappyPlayer::Game() const {
    return *GetObject().FindComponentAbove<MiniGameFlappy>();
}
Body2D& FlappyPlayer::Body() const {
    return GetObject().NeedComponent<Body2D>();
}

void FlappyPlayer::Awake() {
    startPosition = GetObject().GetLocalPosition();
}

void FlappyPlayer::StartGame() {
    Body().SetKind(Body2D::Kind::Dynamic);
}
void FlappyPlayer::EndGame() {
    Body().SetKind(Body2D::Kind::Kinematic);
}
void FlappyPlayer::AddForceUp() {
    Body().AddForce({0, JumpForce});
    Game().PlaySound("flap");
}

// The goose flaps only while the game runs: once the time is up, it just falls.
void FlappyPlayer::Update() {
    const bool isFlying = Body().kind == Body2D::Kind::Dynamic;
    if (isFlying && Game().HasStarted() && !MiniGameAbstract::IsPaused() && Game().hands.hasActed)
        AddForceUp();
    constexpr float steepest = 35, degreesPerSpeed = 14;
    const float turn = std::clamp(Body().GetVelocity().y * degreesPerSpeed, -steepest, steepest);
    picture->SetLocalDegrees({0, 180, -turn});
}

void FlappyPlayer::FixedUpdate() {
    const vec3 place = GetObject().GetLocalPosition();
    if (place.x != startPosition.x) GetObject().SetLocalPosition({startPosition.x, place.y, 0});
}

void FlappyPlayer::OnCollisionEnter2D(const Collision2D&) {
    if (Body().kind != Body2D::Kind::Dynamic) return;
    Game().PlaySound("hit");
    Game().EndGame();
}
