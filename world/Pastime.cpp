#include "world/Pastime.h"

#include "characters/Person.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/PointerEvent.h"

using namespace platform;

COMPONENT(Pastime, pose, place, stand, chair, does)

void Pastime::OnPointerClick(PointerEvent& event) {
    event.used = true;
    const auto find = [&](std::string_view name) { return FieldText{name, GetObject()}.FindObject(); };
    if (Person* player = Person::Player())
        player->Do({pose == Pose::Lie ? Stay::Pose::Lie : Stay::Pose::Sit, find(place), find(stand),
                    find(chair), does});
}
