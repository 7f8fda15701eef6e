#include "ui/framework/UIHoverCloser.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "ui/widgets/NewHover.h"

COMPONENT(UIHoverCloser)

void UIHoverCloser::OnDisable() {
    for (NewHover* hover : GetObject().FindComponents<NewHover>()) hover->DisableHover();
}
