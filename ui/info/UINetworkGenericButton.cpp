#include "ui/info/UINetworkGenericButton.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/PointerEvent.h"
#include "platform/ui/widgets/Label.h"

COMPONENT(UINetworkGenericButton)

void UINetworkGenericButton::OnPointerEnter(platform::PointerEvent& event) {
    UNBUILT;
}
void UINetworkGenericButton::OnPointerExit(platform::PointerEvent& event) {
    UNBUILT;
}
