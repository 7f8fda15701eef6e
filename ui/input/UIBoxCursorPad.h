// Where the pointer is: the mouse, or the cursor that a gamepad's stick moves over the screen.
#pragma once
#include <memory>

#include "platform/core/Math.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Image;
class Picture;
class Widget;
}  // namespace platform

class UIBoxCursorPad : public platform::Component {
public:
    static platform::Ref<UIBoxCursorPad> instance;
    static float vel;  // of the stick

    platform::vec3 ScreenPosition() const;  // pixels from the lower left corner
    void ShowCursor(bool show);
    static void ShowInScene(bool show);  // until the next one; else it is there whenever the HUD is
    void SetCursor(std::shared_ptr<platform::Picture> picture);  // none: the arrow
    void ResetPosition() { SetScreenPosition(.5f, .5f); }
    void SetScreenPosition(float x, float y);  // 0 to 1, from the lower left corner
    void ShowOver(bool something);             // bigger over what can be used
    void ShowPress();
    void OnGamepadMove(float x, float y);
    void OnMouseIsStop() { moving_ = 0; }

    // ---- Set by its template.
    platform::Ref<platform::Widget> cursor;
    platform::Ref<platform::Image> imageCursor;

    void Awake() override;
    void OnEnable() override;

private:
    void Place();
    platform::vec2 at_{.5f};  // of the screen, from the lower left corner
    float moving_ = 0;        // seconds since the stick left its middle
};
