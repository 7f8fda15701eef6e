#include "ui/shops/UIGenericShopItemBoxButton.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/PointerEvent.h"

COMPONENT(UIGenericShopItemBoxButton)

void UIGenericShopItemBoxButton::OnPointerEnter(platform::PointerEvent& event) {
    UNBUILT;
}
