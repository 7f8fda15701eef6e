#include "characters/camera/MousePickerOutline.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(MousePickerOutline, cam, item)

void MousePickerOutline::LateUpdate() {
    UNBUILT;
}
