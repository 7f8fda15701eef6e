#include "characters/camera/CameraWorldAdjust.h"

#include "characters/camera/CameraMove.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(CameraWorldAdjust, camMove)

void CameraWorldAdjust::LateUpdate() {
    if (camMove) GetObject().SetPosition(camMove->GetObject().GetPosition());
}
