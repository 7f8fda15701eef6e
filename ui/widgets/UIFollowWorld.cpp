#include "ui/widgets/UIFollowWorld.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(UIFollowWorld, target, offset)

void UIFollowWorld::LateUpdate() {
    UNBUILT;
}
