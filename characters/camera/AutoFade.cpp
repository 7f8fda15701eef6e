#include "characters/camera/AutoFade.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(AutoFade, origin, mask)

void AutoFade::Update() {
    UNBUILT;
}
