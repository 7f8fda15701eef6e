// The view of a monitor. While the web shop or the video editor is open on it, the picture glides there,
// until the glass is exactly as large as their page; once both are closed it glides back.
#pragma once
#include <optional>

#include "characters/camera/LeftOut.h"
#include "platform/core/Math.h"
#include "platform/scene/Component.h"
#include "services/interface/EPopup.h"
#include "world/SceneRefs.h"

namespace platform {
class Camera;
}

class MonitorView : public platform::Component {
public:
    // Where the glass lies in the window, in design pixels: its size, and how far above the middle.
    static constexpr platform::vec2 glassSize{1152, 648};
    static constexpr float glassRises = 8;
    static constexpr float glides = .5f;  // seconds

    static platform::Ref<MonitorView> inUse;
    static const platform::Camera* GetEye();  // none while the picture is the main camera's

    void Show(EPopup screen);  // as soon as that is open
    float HowNear() const;     // 1: the glass is in its place, and what is written on it can be read

    // ---- Set by its template.
    platform::Ref<platform::Camera> worldCam;

    void LateUpdate() override;
    void OnDisable() override;

private:
    struct Pose {
        platform::vec3 aim, place;
        platform::quat turn;
        float raises;
    };
    Pose BeforeGlass(float fieldOfView) const;
    void Place();
    void End();

    EPopup screen_ = EPopup::Empty;
    float way_ = 0;                // 0: what the main camera sees, 1: the glass
    std::optional<LeftOut> star_;  // while the camera is close to the glass
};
