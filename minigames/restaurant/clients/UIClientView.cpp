#include "minigames/restaurant/clients/UIClientView.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(UIClientView, BaseUIView, m_backgrounds, m_drink, Patience, Toppings, Main, Cooked, Tool,
               m_backGround, m_toopingIcons, m_dishIcons)

void UIClientView::SetRoderData(const OrderData&) {
    UNBUILT;
}
void UIClientView::SetBackGround(int) {
    UNBUILT;
}
