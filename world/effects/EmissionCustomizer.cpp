#include "world/effects/EmissionCustomizer.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(EmissionCustomizer, color, realIntensity, visualIntensity)

void EmissionCustomizer::Start() {
    UNBUILT;
}
void EmissionCustomizer::Update() {
    UNBUILT;
}
void EmissionCustomizer::OnDisable() {
    UNBUILT;
}
