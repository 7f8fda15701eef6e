#include "ui/widgets/UIPosition.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIPosition, position_4_3, position_16_9, position_16_10, anchor_4_3, anchor_16_9, anchor_16_10,
          changeAnchor)

void UIPosition::OnEnable() {
    UNBUILT;
}
void UIPosition::OnDisable() {
    UNBUILT;
}
