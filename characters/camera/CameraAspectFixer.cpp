#include "characters/camera/CameraAspectFixer.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"

COMPONENT(CameraAspectFixer, fov_16_9_MOBILE, fov_16_10_MOBILE, fov_IPAD, cam, currentAspectRatio)

void CameraAspectFixer::OnEnable() {
    UNBUILT;
}
