#include "world/effects/EmissionCustomizer.h"

#include "platform/render/Material.h"
#include "platform/render/Renderer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

using namespace platform;

COMPONENT(EmissionCustomizer)

void EmissionCustomizer::Awake() {
    for (Renderer* renderer : GetObject().FindComponents<Renderer>())
        for (int i = 0; i < renderer->CountMaterials(); ++i) {
            if (!renderer->GetSharedMaterial(i).Has("_EmissionColor")) continue;
            const Colour whenOn = renderer->GetMaterial(i).GetColour("_EmissionColor");
            glows_.push_back({renderer->GetSharedMaterials()[std::size_t(i)], whenOn});
        }
}

void EmissionCustomizer::Dim(float part) {
    part_ = part;
    if (IsActive()) Shine(part);
}

void EmissionCustomizer::Shine(float part) {
    for (const Glow& glow : glows_)
        glow.material->SetColour("_EmissionColor", Mix({0, 0, 0, 1}, glow.whenOn, part));
}
