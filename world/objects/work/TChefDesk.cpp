#include "world/objects/work/TChefDesk.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TChefDesk, TGenericUtensilio)

void TChefDesk::Start() {
    UNBUILT;
}
void TChefDesk::ClickedObject(platform::vec3) {
    UNBUILT;
}
void TChefDesk::OnActionClicked(int) {
    UNBUILT;
}
bool TChefDesk::CheckOutline() const {
    return UNBUILT;
}
