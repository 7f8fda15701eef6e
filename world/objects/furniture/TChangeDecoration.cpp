#include "world/objects/furniture/TChangeDecoration.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TChangeDecoration, TActionObject, trDestiny)

void TChangeDecoration::Start() {
    UNBUILT;
}
void TChangeDecoration::ClickedObject(platform::vec3) {
    UNBUILT;
}
void TChangeDecoration::OnActionClicked(int) {
    UNBUILT;
}
