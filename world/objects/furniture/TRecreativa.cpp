#include "world/objects/furniture/TRecreativa.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TRecreativa, TActionObject, miniGameType)

void TRecreativa::ClickedObject(platform::vec3) {
    UNBUILT;
}
void TRecreativa::OnActionClicked(int) {
    UNBUILT;
}
