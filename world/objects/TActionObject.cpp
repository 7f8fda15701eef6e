#include "world/objects/TActionObject.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TActionObject, TObject, trStart, goCameraWhenUsed, canDoClick)

void TActionObject::Start() {
    UNBUILT;
}
void TActionObject::ClickedObject(platform::vec3) {
    UNBUILT;
}
void TActionObject::NotClickedObject() {
    UNBUILT;
}
bool TActionObject::CheckOutline() const {
    return UNBUILT;
}
void TActionObject::OnActionClicked(int) {
    UNBUILT;
}
