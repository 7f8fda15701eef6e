#include "world/RollingChair.h"

#include <glm/geometric.hpp>

#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"

using namespace platform;

COMPONENT(RollingChair)

namespace {

constexpr float reach = 1.4f;  // metres

}  // namespace

void RollingChair::Start() {
    home_ = GetObject().GetPosition();
    facing_ = DegreesFromTurn(GetObject().GetTurn()).y;
}

RollingChair* RollingChair::FindBeside(vec3 seat) {
    RollingChair* nearest = nullptr;
    float shortest = reach;
    for (RollingChair* chair : World::Get().FindComponents<RollingChair>()) {
        const float way = glm::distance(chair->GetObject().GetPosition(), seat);
        if (chair->isDrawnUp_ || way >= shortest) continue;
        shortest = way;
        nearest = chair;
    }
    return nearest;
}

void RollingChair::DrawUp(vec3 seat, float facing, float amount) {
    isDrawnUp_ = amount > 0;
    GetObject().SetPosition(glm::mix(home_, vec3(seat.x, home_.y, seat.z), amount));
    GetObject().SetDegrees({0, TurnBetween(facing_, facing, amount), 0});
}
