#include "minigames/restaurant/kitchen/UICookingToolView.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/ProgressBar.h"

using namespace platform;

COMPONENT_FROM(UICookingToolView, BaseUIView, m_cookingIcon, m_overcookingIcon, progressBar, m_statusIcon,
               m_cooKingColor)

void UICookingToolView::Cooking() {
    m_statusIcon->icon = m_cookingIcon;
    progressBar->fill = m_cooKingColor;
}
void UICookingToolView::OverCooking() {
    m_statusIcon->icon = m_overcookingIcon;
}
