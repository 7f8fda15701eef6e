// Short effects of a scene, used again and again: where one clicked to walk, and smoke.
#pragma once
#include <string>
#include <vector>

#include "platform/core/Enum.h"
#include "platform/core/Math.h"
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

namespace platform {
class Particles;
}

class FXPool : public platform::Component {
public:
    ENUM_IN_CLASS(EEffect, int, SMOKE1, SMOKE2, SMOKE3)
    using Effects = std::vector<platform::Ref<platform::Particles>>;

    static platform::Ref<FXPool> instance();  // of this scene

    Node SpawnMouseClickEffect(platform::vec3 position);
    Node ShowEffect(EEffect effect, platform::vec3 position);

    Node mouseClicksParent;
    std::string WalkClickVFX_prefab = "Prefabs/VFX/FX_WalkClickEffect";
    Effects fx_smoke1, fx_smoke2, fx_smoke3;

private:
    void TakeBack(Node marker);
    std::vector<Node> mouseClicksPool;  // that nobody sees now
};
