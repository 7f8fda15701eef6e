#include "ui/cooking/UIFreezerItemBox.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIFreezerItemBox)

void UIFreezerItemBox::OnEatButton() {
    UNBUILT;
}
