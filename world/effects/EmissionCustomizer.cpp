#include "world/effects/EmissionCustomizer.h"

#include "platform/render/Material.h"
#include "platform/render/Renderer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

using namespace platform;

COMPONENT(EmissionCustomizer, color, visualIntensity)

static void Glow(SceneObject& thing, Colour colour, float intensity) {
    Renderer* const renderer = thing.GetComponent<Renderer>();
    if (!renderer || renderer->CountMaterials() == 0) return;
    Material& material = renderer->GetSharedMaterial();
    material.SetColour("_EmissionColor", {colour.r * intensity, colour.g * intensity, colour.b * intensity,
                                          colour.a * intensity});
    material.SetKeyword("_EMISSION", intensity > 0);
}

void EmissionCustomizer::OnEnable() {
    Glow(GetObject(), color, visualIntensity);
}
void EmissionCustomizer::OnDisable() {
    Glow(GetObject(), color, 0);
}
