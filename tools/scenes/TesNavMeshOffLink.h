// Somebody walks to a place and jumps where the way has a gap.
#pragma once
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
}

class TesNavMeshOffLink : public platform::Component {
public:
    void OnJumpFinished();

    // ---- Set by its template.
    platform::Ref<platform::SceneObject> destiny;

    void Start() override;
    void Update() override;
};
