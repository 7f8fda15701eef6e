// The line around a thing that one can use, or around somebody, and the pulsing one of the tutorial.
#pragma once
#include "platform/core/Math.h"
#include "platform/scene/Component.h"

class PlayerStateManager;

class OutlineObject : public platform::Component {
public:
    static constexpr platform::Colour yellow{230 / 255.f, 230 / 255.f, 0, 220 / 255.f},
        white{1, 1, 1, 220 / 255.f};

    void SetOutline();  // if it can be used now
    void DisableOutline();
    void SetTutorialOutline(float timeout);  // seconds; not above 0: until it is disabled
    void DisableTutorialOutline();
    void RefreshRenderers();     // after parts came or went
    void GrabPlayerRenderers();  // the same for somebody

    platform::Colour colorTutorial = yellow, colorOutline = white;
    bool isOutlined = false, isTutorialed = false;
    bool isPlayer = false;  // a part of somebody's body
    platform::Ref<PlayerStateManager> player;

    void Start() override;
    void LateUpdate() override;
    void OnDisable() override;
};
