#include "world/atmosphere/LookAt.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(LookAt)

void LookAt::LateUpdate() {
    UNBUILT;
}
