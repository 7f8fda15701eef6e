#include "world/effects/Rotation.h"

#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

using namespace platform;

COMPONENT(Rotation)

void Rotation::Update() {
    const float angle = glm::radians(100 * Time::Delta());
    const quat aboutOwnX = GetObject().GetTurn() * glm::angleAxis(angle, vec3(1, 0, 0));
    GetObject().SetTurn(glm::normalize(glm::angleAxis(angle, vec3(0, 1, 0)) * aboutOwnX));
}
