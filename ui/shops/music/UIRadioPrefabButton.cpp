#include "ui/shops/music/UIRadioPrefabButton.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/PointerEvent.h"

COMPONENT(UIRadioPrefabButton)

void UIRadioPrefabButton::OnPointerEnter(platform::PointerEvent& event) {
    UNBUILT;
}
