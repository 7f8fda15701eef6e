#include "world/objects/collections/TCollectionConsoles.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TCollectionConsoles, TActionObject)

void TCollectionConsoles::Start() {
    UNBUILT;
}
void TCollectionConsoles::ClickedObject(platform::vec3) {
    UNBUILT;
}
void TCollectionConsoles::OnActionClicked(int) {
    UNBUILT;
}
