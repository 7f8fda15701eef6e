// The line around a thing that one can use while the pointer is on it, and the pulsing one of the tutorial.
#pragma once
#include <vector>

#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace platform {
class Renderer;
}
class PlayerStateManager;

class OutlineObject : public platform::Component {
public:
    static constexpr platform::Colour yellow{230 / 255.f, 230 / 255.f, 0, 220 / 255.f},
        white{1, 1, 1, 220 / 255.f};

    void SetOutline();  // if it can be used now
    void DisableOutline();
    void SetTutorialOutline(float timeout);  // seconds; not above 0: until it is disabled
    void DisableTutorialOutline();
    // For some seconds, with an arrow over its AnchorIcon.
    static void PointOut(const platform::SceneObject& thing);
    void RefreshRenderers();     // after parts came or went
    void GrabPlayerRenderers();  // the same for somebody

    platform::Colour colorTutorial = yellow, colorOutline = white;
    bool isOutlined = false, isTutorialed = false;
    bool isPlayer = false;  // a part of somebody's body
    platform::Ref<PlayerStateManager> player;

    void Start() override;
    void LateUpdate() override;
    void OnPointerEnter(platform::PointerEvent& event) override;
    void OnPointerExit(platform::PointerEvent& event) override;
    void OnDisable() override;

private:
    void Collect(const platform::SceneObject& from);
    void Draw(platform::Colour line);
    bool IsAnyPartOutlined() const;

    std::vector<platform::Ref<platform::Renderer>> renderers;
    platform::Colour drawn_{1, 1, 1, 0};
    bool isUnderPointer_ = false;
    double pulsesSince_ = 0;
};
