#include "tools/scenes/CameraFacing.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(CameraFacing)

void CameraFacing::Awake() {
    UNBUILT;
}
void CameraFacing::Update() {
    UNBUILT;
}
