#include "ui/input/NextSelected.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Focus.h"

using namespace platform;

COMPONENT(NextSelected, nextSelectedItem)

void NextSelected::Start() {
    Listen(GetObject().NeedComponent<Control>().clicked, [this] {
        for (Control* control : Focus::Controls())
            if (control->GetObject().name == nextSelectedItem) Focus::Set(control);
    });
}
