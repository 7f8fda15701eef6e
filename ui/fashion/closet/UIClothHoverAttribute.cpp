#include "ui/fashion/closet/UIClothHoverAttribute.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIClothHoverAttribute)

void UIClothHoverAttribute::SetAttribute(EAttributeType type, int increase, int result) {
    UNBUILT;
}
