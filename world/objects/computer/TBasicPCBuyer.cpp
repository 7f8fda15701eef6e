#include "world/objects/computer/TBasicPCBuyer.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TBasicPCBuyer, TActionObject)

void TBasicPCBuyer::Awake() {
    UNBUILT;
}
void TBasicPCBuyer::MyUpdate() {
    UNBUILT;
}
void TBasicPCBuyer::ClickedObject(platform::vec3) {
    UNBUILT;
}
void TBasicPCBuyer::OnActionClicked(int) {
    UNBUILT;
}
void TBasicPCBuyer::SetGroup(int) {
    UNBUILT;
}
