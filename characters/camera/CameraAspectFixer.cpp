#include "characters/camera/CameraAspectFixer.h"

#include "platform/render/Camera.h"
#include "platform/render/Screen.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "services/utilities/Utils.h"

using namespace platform;

COMPONENT(CameraAspectFixer, fov_16_9_MOBILE, fov_16_10_MOBILE, fov_IPAD, leastWidth, cam, currentAspectRatio)

void CameraAspectFixer::OnEnable() {
    if (!cam) cam = GetObject().GetComponent<Camera>();
    if (cam && ownHeight_ == 0) ownHeight_ = cam->height;
    Fit();
    ListenWhileEnabled(Screen::Resized(), [this](ivec2) { Fit(); });
}

void CameraAspectFixer::ShowWidth(float metres) {
    leastWidth = metres;
    if (ownHeight_ != 0) Fit();  // before the first OnEnable, the height isn't known yet
}

void CameraAspectFixer::Fit() {
    const EAspectRatio shape = Utils::CheckAspectRatio();
    currentAspectRatio = int(shape);
    if (!cam) return;
    const vec2 window(Screen::Size());
    const float wide = window.x / window.y;
    cam->height = std::max(ownHeight_, leastWidth / wide);
    const auto [angle, ownWide] = shape == EAspectRatio::AR_4_3     ? std::pair(fov_IPAD, 4 / 3.f)
                                  : shape == EAspectRatio::AR_16_10 ? std::pair(fov_16_10_MOBILE, 1.6f)
                                                                    : std::pair(fov_16_9_MOBILE, 16 / 9.f);
    const float half = std::tan(glm::radians(angle / 2)) * std::max(ownWide / wide, 1.f);
    cam->fieldOfView = glm::degrees(2 * std::atan(half));
}
