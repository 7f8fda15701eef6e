#include "world/objects/collections/TModaSetShelf.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TModaSetShelf, TActionObject, trDestiny)

void TModaSetShelf::Start() {
    UNBUILT;
}
void TModaSetShelf::ClickedObject(platform::vec3) {
    UNBUILT;
}
void TModaSetShelf::OnActionClicked(int) {
    UNBUILT;
}
