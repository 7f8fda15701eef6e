#include "tools/scenes/CollisionDetector.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "tools/scenes/CanvasLookAtCam.h"

COMPONENT(CollisionDetector, detect)

void CollisionDetector::OnTriggerEnter(platform::Collider& other) {
    UNBUILT;
}
void CollisionDetector::OnTriggerExit(platform::Collider& other) {
    UNBUILT;
}
