#include "minigames/arcade/flappy/FlappyScenery.h"

#include "minigames/arcade/MiniGameAbstract.h"
#include "platform/core/Time.h"
#include "platform/scene/SceneObject.h"

using namespace platform;

void FlappyScenery::Move(vec3 positionStart, float xEnd, OnDeadCallback cb) {
    GetObject().SetLocalPosition(positionStart);
    endXposition = xEnd;
    callback = std::move(cb);
    GetObject().SetActive(true);
    moving = true;
}

void FlappyScenery::Update() {
    if (!moving || MiniGameAbstract::IsPaused()) return;
    const vec3 place = GetObject().GetLocalPosition() - vec3(baseSpeed * Time::Delta(), 0, 0);
    GetObject().SetLocalPosition(place);
    if (place.x >= endXposition) return;
    moving = false;
    GetObject().SetActive(false);
    callback(*this);
}
