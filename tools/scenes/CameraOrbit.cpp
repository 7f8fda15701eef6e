#include "tools/scenes/CameraOrbit.h"

#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "ui/input/InputEventManager.h"

using namespace platform;

COMPONENT(CameraOrbit, anchor, speed)

void CameraOrbit::OnEnable() {
    ListenWhileEnabled(InputEventManager::OnCameraRotate,
                       [this](float rx, float ry) { OnCameraRotate(rx, ry); });
}
void CameraOrbit::OnCameraRotate(float rx, float ry) {
    x = rx;
    y = ry;
}
void CameraOrbit::Start() {
    offset = GetObject().GetPosition() - anchor->GetPosition();
}

void CameraOrbit::Update() {
    const float degrees = Time::Delta() * speed;
    GetObject().SetTurn(glm::angleAxis(glm::radians(x * degrees), vec3(0, 1, 0)) * GetObject().GetTurn());
    GetObject().SetTurn(glm::angleAxis(glm::radians(y * degrees), GetObject().GetRight()) *
                        GetObject().GetTurn());
    GetObject().SetPosition(anchor->GetPosition() + offset);
}
