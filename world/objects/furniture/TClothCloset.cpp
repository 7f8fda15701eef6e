#include "world/objects/furniture/TClothCloset.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TClothCloset, TActionObject)

void TClothCloset::Start() {
    UNBUILT;
}
void TClothCloset::ClickedObject(platform::vec3) {
    UNBUILT;
}
void TClothCloset::OnActionClicked(int) {
    UNBUILT;
}
