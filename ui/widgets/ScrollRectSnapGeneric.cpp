#include "ui/widgets/ScrollRectSnapGeneric.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/Widget.h"

COMPONENT(ScrollRectSnapGeneric, ScreensContainer, visibleElements)

void ScrollRectSnapGeneric::Init() {
    UNBUILT;
}
float ScrollRectSnapGeneric::FindClosestFrom(float start) const {
    return UNBUILT;
}
