// Tells what a click on a song does.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
struct PointerEvent;
}  // namespace platform
class UIRadiofyShop;
class UISongListHolder;

class UISongListHolderButton : public platform::Component {
public:
    platform::Ref<UIRadiofyShop> uiRadiofyShop;
    platform::Ref<UISongListHolder> uiSongListHolder;
    void OnPointerEnter(platform::PointerEvent& event) override;
    void OnPointerExit(platform::PointerEvent& event) override;
};
