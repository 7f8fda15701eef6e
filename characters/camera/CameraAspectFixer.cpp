#include "characters/camera/CameraAspectFixer.h"

#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "services/utilities/Utils.h"

COMPONENT(CameraAspectFixer, fov_16_9_MOBILE, fov_16_10_MOBILE, fov_IPAD, cam, currentAspectRatio)

void CameraAspectFixer::OnEnable() {
    if (!cam) cam = GetObject().GetComponent<platform::Camera>();
    const EAspectRatio shape = Utils::CheckAspectRatio();
    currentAspectRatio = int(shape);
    if (!cam) return;
    cam->fieldOfView = shape == EAspectRatio::AR_4_3     ? fov_IPAD
                       : shape == EAspectRatio::AR_16_10 ? fov_16_10_MOBILE
                                                         : fov_16_9_MOBILE;
}
