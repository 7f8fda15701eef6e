#include "world/objects/ways/TEventExiter.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TEventExiter, TActionObject)

void TEventExiter::ClickedObject(platform::vec3) {
    UNBUILT;
}
void TEventExiter::OnActionClicked(int) {
    UNBUILT;
}
