#include "world/Greetable.h"

#include "characters/Person.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/PointerEvent.h"

using namespace platform;

COMPONENT(Greetable)

void Greetable::OnPointerClick(PointerEvent& event) {
    event.used = true;
    if (Person* player = Person::Player()) player->Greet(GetObject().NeedComponent<Person>());
}
