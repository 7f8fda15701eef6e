// Shows the hint of a video network's row while the pointer is over its button.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
class Label;
struct PointerEvent;
}  // namespace platform
class UIBoxNetwork;

class UINetworkGenericButton : public platform::Component {
public:
    platform::Ref<UIBoxNetwork> network;
    platform::Ref<platform::Label> legendText;
    void OnPointerEnter(platform::PointerEvent& event) override;
    void OnPointerExit(platform::PointerEvent& event) override;
};
