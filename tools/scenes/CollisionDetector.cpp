#include "tools/scenes/CollisionDetector.h"

#include "platform/core/Log.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/Collider.h"
#include "tools/scenes/CanvasLookAtCam.h"

COMPONENT(CollisionDetector, detect)

static constexpr std::string_view visitor = "entrador";

void CollisionDetector::OnTriggerEnter(platform::Collider& other) {
    platform::LogInfo(other.GetObject().name);
    if (other.GetObject().name == visitor) detect->setPosition(GetObject().GetPosition());
}
void CollisionDetector::OnTriggerExit(platform::Collider& other) {
    if (other.GetObject().name == visitor) detect->Hide();
}
