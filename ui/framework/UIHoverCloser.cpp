#include "ui/framework/UIHoverCloser.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIHoverCloser)

void UIHoverCloser::OnDisable() {
    UNBUILT;
}
