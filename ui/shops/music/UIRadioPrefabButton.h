// Tells what a click on a radio station's place does.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
struct PointerEvent;
}  // namespace platform
class UIRadiofyShop;

class UIRadioPrefabButton : public platform::Component {
public:
    platform::Ref<UIRadiofyShop> uiRadiofyShop;
    void OnPointerEnter(platform::PointerEvent& event) override;
};
