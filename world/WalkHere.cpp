#include "world/WalkHere.h"

#include "characters/Person.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/PointerEvent.h"
#include "platform/space/NavMesh.h"

using namespace platform;

COMPONENT(WalkHere)

void WalkHere::OnPointerClick(PointerEvent& event) {
    event.used = true;
    Person* player = Person::Player();
    if (!player) return;
    std::optional<vec3> spot = NavMesh::Nearest(event.worldPoint, .5f);
    if (!spot) {  // something on a shelf or a wall: one goes and stands before it
        const vec3 below(event.worldPoint.x, player->GetObject().GetPosition().y, event.worldPoint.z);
        spot = NavMesh::Nearest(below, 1);
    }
    if (spot) player->GoTo(*spot);
}
