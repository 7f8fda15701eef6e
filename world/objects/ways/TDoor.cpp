#include "world/objects/ways/TDoor.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TDoor, TActionObject, trEndPosition, trStartOuter)

void TDoor::Start() {
    UNBUILT;
}
void TDoor::ClickedObject(platform::vec3) {
    UNBUILT;
}
void TDoor::OnActionClicked(int) {
    UNBUILT;
}
bool TDoor::IAmInTheRightHouse() const {
    return UNBUILT;
}
void TDoor::ShowJobs() {
    UNBUILT;
}
