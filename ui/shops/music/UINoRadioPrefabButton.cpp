#include "ui/shops/music/UINoRadioPrefabButton.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/PointerEvent.h"
#include "platform/scene/SceneObject.h"

COMPONENT(UINoRadioPrefabButton)

void UINoRadioPrefabButton::OnPointerEnter(platform::PointerEvent& event) {
    UNBUILT;
}
