#include "minigames/restaurant/kitchen/UICookingToolView.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(UICookingToolView, BaseUIView, m_cookingIcon, m_overcookingIcon, m_burnedIcon, ProgressBar,
               m_statusIcon, CooKingColor, OverCooKingColor, BurnedColor)

void UICookingToolView::Cooking() {
    UNBUILT;
}
void UICookingToolView::OverCooking() {
    UNBUILT;
}
void UICookingToolView::Burned() {
    UNBUILT;
}
