#include "tools/scenes/ControllerTest.h"

#include "platform/input/VirtualInput.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/NavAgent.h"
#include "tools/scenes/GroundPoint.h"

using namespace platform;

COMPONENT(ControllerTest)

static vec3 Towards(vec3 from, vec3 to) {
    return glm::distance(from, to) > 1e-5f ? glm::normalize(to - from) : vec3(0);
}

void ControllerTest::Update() {
    constexpr float ahead = .4f;
    static const VirtualAxis along("Vertical"), across("Horizontal");
    const vec2 size(Screen::Size());
    const vec3 centre = GroundPoint(size / 2.f), up = GroundPoint({size.x / 2, 0}),
               right = GroundPoint({size.x, size.y / 2});
    const vec3 move = Towards(centre, up) * along.Value() + Towards(centre, right) * across.Value();
    if (move != vec3(0))
        GetObject().NeedComponent<NavAgent>().SetDestination(GetObject().GetPosition() + move * ahead);
}
