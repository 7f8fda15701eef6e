#include "minigames/arcade/flappy/FlappyCloud.h"

#include "platform/core/Random.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

using namespace platform;

COMPONENT(FlappyCloud)

void FlappyCloud::Init(vec3 positionStart, float xEnd, OnDeadCallback cb) {
    GetObject().SetLocalScale(Random::Looks().Range(.2f, .8f));
    baseSpeed = Random::Looks().Range(.2f, .6f);
    Move(positionStart, xEnd, std::move(cb));
}
