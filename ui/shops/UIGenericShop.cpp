#include "ui/shops/UIGenericShop.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Label.h"

COMPONENT(UIGenericShop)

void UIGenericShop::OnTabRight() {
    UNBUILT;
}
void UIGenericShop::OnTabLeft() {
    UNBUILT;
}
