#include "tools/scenes/CanvasLookAtCam.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(CanvasLookAtCam, follow)

void CanvasLookAtCam::setPosition(platform::vec3 pos) {
    UNBUILT;
}
void CanvasLookAtCam::Hide() {
    UNBUILT;
}
void CanvasLookAtCam::Start() {
    UNBUILT;
}
void CanvasLookAtCam::Update() {
    UNBUILT;
}
