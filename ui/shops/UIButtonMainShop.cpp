#include "ui/shops/UIButtonMainShop.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/PointerEvent.h"

COMPONENT(UIButtonMainShop)

void UIButtonMainShop::OnPointerEnter(platform::PointerEvent& event) {
    UNBUILT;
}
