#include "world/objects/furniture/TFreezer.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TFreezer, TActionObject, dish, drink)

void TFreezer::Start() {
    UNBUILT;
}
void TFreezer::ClickedObject(platform::vec3) {
    UNBUILT;
}
void TFreezer::OnActionClicked(int) {
    UNBUILT;
}
