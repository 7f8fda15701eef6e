#include "tools/scenes/LookAtCamera.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(LookAtCamera)

void LookAtCamera::Update() {
    UNBUILT;
}
