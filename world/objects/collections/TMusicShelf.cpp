#include "world/objects/collections/TMusicShelf.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TMusicShelf, TActionObject)

void TMusicShelf::Start() {
    UNBUILT;
}
void TMusicShelf::ClickedObject(platform::vec3) {
    UNBUILT;
}
void TMusicShelf::OnActionClicked(int) {
    UNBUILT;
}
