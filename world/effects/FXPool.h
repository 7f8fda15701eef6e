// The marks that show where one clicked to walk, used again and again.
#pragma once
#include <string>
#include <vector>

#include "platform/core/Math.h"
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class FXPool : public platform::Component {
public:
    static platform::Ref<FXPool> instance();  // of this scene

    Node SpawnMouseClickEffect(platform::vec3 position);

    Node mouseClicksParent;
    std::string WalkClickVFX_prefab = "Prefabs/VFX/FX_WalkClickEffect";

private:
    void TakeBack(Node marker);
    std::vector<Node> mouseClicksPool;  // that nobody sees now
};
