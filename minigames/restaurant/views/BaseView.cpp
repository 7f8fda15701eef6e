#include "minigames/restaurant/views/BaseView.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(BaseView, m_UIViewPrefab, m_UIAnchor)

void BaseView::Init(const std::string&, Node) {
    UNBUILT;
}
void BaseView::Init3D() {
    UNBUILT;
}
void BaseView::InitUI() {
    UNBUILT;
}
