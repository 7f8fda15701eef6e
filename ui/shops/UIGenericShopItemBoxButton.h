// Tells beside the shop's list what the button under the pointer does.
#pragma once
#include <string>

#include "platform/scene/Component.h"

namespace platform {
struct PointerEvent;
}  // namespace platform
class UIGenericShop;

class UIGenericShopItemBoxButton : public platform::Component {
public:
    platform::Ref<UIGenericShop> shop;
    std::string legendText;
    void OnPointerEnter(platform::PointerEvent& event) override;
    void OnPointerExit(platform::PointerEvent& event) override {}
};
