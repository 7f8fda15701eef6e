// Walks the rival cook from place to place.
#pragma once
#include <vector>

#include "platform/core/Math.h"
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

namespace platform {
class NavAgent;
}

class RivalAI : public platform::Component {
public:
    using Path = std::vector<platform::vec3>;

    void Update() override;
    void AddPath(Path patrolPoints);
    void Init();
    void ActiveAgent(bool active, float speed);
    void SetDestination(Node destination);

    std::vector<Path> m_paths;
    platform::Ref<platform::NavAgent> _aiAgent;
    platform::Ref<platform::Animator> m_animator;
};
