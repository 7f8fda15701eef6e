#include "minigames/arcade/flappy/FlappyCloud.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(FlappyCloud)

void FlappyCloud::Init(platform::vec3, float, OnCloudDeadCallback) {
    UNBUILT;
}
void FlappyCloud::Update() {
    UNBUILT;
}
