// Walks the rival cook from station to station. It is only seen: what the rival earns is drawn by chance.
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
    void AddPath(Path patrolPoints) { m_paths.push_back(std::move(patrolPoints)); }
    void Init();
    void ActiveAgent(bool active, float speed);

    std::vector<Path> m_paths;  // one after the other
    platform::Ref<platform::NavAgent> _aiAgent;

private:
    platform::Routine Patrol();

    Character cook_;
};
