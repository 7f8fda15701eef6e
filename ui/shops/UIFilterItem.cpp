#include "ui/shops/UIFilterItem.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"

COMPONENT(UIFilterItem)

void UIFilterItem::SetData(std::string text, std::any data) {
    UNBUILT;
}
