#include "world/objects/furniture/TTelevision.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TTelevision, TActionObject)

void TTelevision::Start() {
    UNBUILT;
}
void TTelevision::ClickedObject(platform::vec3) {
    UNBUILT;
}
void TTelevision::OnActionClicked(int) {
    UNBUILT;
}
bool TTelevision::CheckOutline() const {
    return UNBUILT;
}
