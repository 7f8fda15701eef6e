#include "world/effects/Rotation.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(Rotation)

void Rotation::Update() {
    UNBUILT;
}
