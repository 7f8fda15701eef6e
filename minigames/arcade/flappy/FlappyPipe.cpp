#include "minigames/arcade/flappy/FlappyPipe.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(FlappyPipe, baseSpeed)

void FlappyPipe::Init(platform::vec3, float, OnPipeDeadCallback) {
    UNBUILT;
}
void FlappyPipe::Update() {
    UNBUILT;
}
void FlappyPipe::OnTriggerEnter2D(const platform::Collision2D&) {
    UNBUILT;
}
