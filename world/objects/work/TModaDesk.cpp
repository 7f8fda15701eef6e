#include "world/objects/work/TModaDesk.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TModaDesk, TGenericTaller)

void TModaDesk::Start() {
    UNBUILT;
}
void TModaDesk::ClickedObject(platform::vec3) {
    UNBUILT;
}
void TModaDesk::OnActionClicked(int) {
    UNBUILT;
}
bool TModaDesk::CheckOutline() const {
    return UNBUILT;
}
