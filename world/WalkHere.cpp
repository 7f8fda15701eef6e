#include "world/WalkHere.h"

#include "characters/Person.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/PointerEvent.h"
#include "platform/space/NavMesh.h"

using namespace platform;

COMPONENT(WalkHere)

void WalkHere::OnPointerClick(PointerEvent& event) {
    event.used = true;
    const std::optional<vec3> spot = NavMesh::Nearest(event.worldPoint, .5f);
    if (Person* player = Person::Player(); player && spot) player->GoTo(*spot);
}
