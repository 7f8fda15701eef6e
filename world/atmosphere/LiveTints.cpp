#include "world/atmosphere/LiveTints.h"

#include "platform/render/Material.h"
#include "platform/render/Renderer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

using namespace platform;

COMPONENT(LiveTints, tint1, tint2, tint3, tint4)

void LiveTints::LateUpdate() {
    const std::array wanted{tint1, tint2, tint3, tint4};
    if (wanted == std::exchange(shown_, wanted)) return;
    static constexpr const char* properties[] = {"_Color", "_Color2", "_Color3", "_Color4"};
    for (Renderer* renderer : GetObject().FindComponents<Renderer>())
        for (int i = 0; i < renderer->CountMaterials(); ++i) {
            const auto tint = std::size_t(renderer->GetSharedMaterial(i).tint - 1);
            if (tint < wanted.size() && wanted[tint].a > 0)
                renderer->GetMaterial(i).SetColour(properties[tint], wanted[tint]);
        }
}
