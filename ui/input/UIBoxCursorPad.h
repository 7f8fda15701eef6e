// Where the pointer is: the mouse, or the cursor that a gamepad's stick moves over the screen.
#pragma once
#include <memory>

#include "platform/core/Math.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Picture;
}

class UIBoxCursorPad : public platform::Component {
public:
    static platform::Ref<UIBoxCursorPad> instance;
    static float vel;  // of the stick

    platform::vec3 ScreenPosition() const;  // pixels from the lower left corner
    void ShowCursor(bool show);
    void ShowCursorNoPad(bool show) { ShowCursor(show); }
    void SetCursor(std::shared_ptr<platform::Picture> picture);
    void ResetPosition();
    void SetScreenPosition(float x, float y);  // 0 to 1
    void OnGamepadMove(float x, float y);
    void OnMouseIsStop();

    void Awake() override;
    void OnEnable() override;
    void OnDisable() override;
};
