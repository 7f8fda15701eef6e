#include "ui/menu/MainCameraEffect.h"

#include "platform/core/Time.h"
#include "platform/input/Input.h"
#include "platform/render/Screen.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Widget.h"

using namespace platform;

COMPONENT(MainCameraEffect, rectMain, speed, maxX, maxY)

void MainCameraEffect::Start() {
    originalRotation = GetObject().GetTurn();
}

void MainCameraEffect::Update() {
    const vec2 moved = Input::PointerMovement() / Screen::Scale() * vec2(1, -1);
    currentPos += vec2(-moved.x, moved.y) * speed * Time::Delta();
}

void MainCameraEffect::LateUpdate() {
    currentPos = glm::clamp(currentPos, vec2(-maxX, -maxY), vec2(maxX, maxY));
    // If the view hasn't changed, there is nothing to do.
    if (currentPos == shownPos_) return;
    shownPos_ = currentPos;
    const quat around = glm::angleAxis(glm::radians(currentPos.x), vec3(0, 1, 0));
    GetObject().SetTurn(around * originalRotation *
                        glm::angleAxis(glm::radians(currentPos.y), vec3(1, 0, 0)));
    if (rectMain) rectMain->offset = currentPos * vec2(shift, shift);
}
