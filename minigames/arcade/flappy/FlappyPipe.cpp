#include "minigames/arcade/flappy/FlappyPipe.h"

#include "minigames/arcade/flappy/FlappyPlayer.h"
#include "minigames/arcade/flappy/MiniGameFlappy.h"
#include "platform/core/Random.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/Body2D.h"

using namespace platform;

COMPONENT(FlappyPipe, baseSpeed)

void FlappyPipe::Init(vec3 positionStart, float xEnd, OnDeadCallback cb) {
    positionStart.y = Random::Shared().Range(-.3f, .3f);
    Move(positionStart, xEnd, std::move(cb));
}

void FlappyPipe::OnTriggerEnter2D(const Collision2D& collision) {
    if (!collision.object->GetComponent<FlappyPlayer>()) return;
    auto& game = *GetObject().FindComponentAbove<MiniGameFlappy>();
    game.AddPoints(1);
    game.PlaySound("point");
}
