// One shop on the browser's first page.
#pragma once
#include "platform/scene/Component.h"
#include "ui/shops/UIWebShopScreen.h"

namespace platform {
struct PointerEvent;
}  // namespace platform

class UIButtonMainShop : public platform::Component {
public:
    platform::Ref<UIWebShopScreen> uiWebShop;
    UIWebShopScreen::StoreType type = UIWebShopScreen::StoreType::None;
    void OnPointerEnter(platform::PointerEvent& event) override;
};
