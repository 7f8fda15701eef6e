#include "characters/camera/CameraWorldAdjust.h"

#include "characters/camera/CameraMove.h"
#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(CameraWorldAdjust, camMove)

void CameraWorldAdjust::LateUpdate() {
    UNBUILT;
}
