// Walks the rival cook from piece to piece of the kitchen. It is only seen: what the rival earns is drawn by
// chance.
#pragma once
#include <optional>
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
    void AddPath(Path pieces) { m_paths.push_back(std::move(pieces)); }
    void Init();
    void ActiveAgent(bool active, float speed);

    std::vector<Path> m_paths;  // one after the other
    platform::Ref<platform::NavAgent> _aiAgent;

private:
    platform::Routine Patrol();

    Character cook_;
    std::optional<platform::vec3> piece_;  // that is attended now
};
