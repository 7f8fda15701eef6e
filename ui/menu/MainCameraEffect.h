// The menu's camera leans a little after the pointer, and the menu against it.
#pragma once
#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace platform {
class Widget;
}  // namespace platform

class MainCameraEffect : public platform::Component {
public:
    platform::Ref<platform::Widget> rectMain;
    float speed = 10, maxX = 200, maxY = 200;  // degrees

    void Start() override;
    void Update() override;
    void LateUpdate() override;

private:
    static constexpr float shift = 2;  // design pixels of the menu for each degree
    platform::vec2 currentPos{0}, shownPos_{0};
    platform::quat originalRotation{1, 0, 0, 0};
};
