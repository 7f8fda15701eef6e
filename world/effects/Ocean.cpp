#include "world/effects/Ocean.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Renderer.h"
#include "platform/scene/ComponentType.h"

COMPONENT(Ocean, water)

void Ocean::Update() {
    UNBUILT;
}
