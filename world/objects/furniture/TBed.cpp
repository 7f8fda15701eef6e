#include "world/objects/furniture/TBed.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TBed, TActionObject)

void TBed::Start() {
    UNBUILT;
}
void TBed::ClickedObject(platform::vec3) {
    UNBUILT;
}
void TBed::OnActionClicked(int) {
    UNBUILT;
}
