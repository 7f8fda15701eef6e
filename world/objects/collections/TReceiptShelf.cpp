#include "world/objects/collections/TReceiptShelf.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TReceiptShelf, TActionObject, trDestiny)

void TReceiptShelf::Start() {
    UNBUILT;
}
void TReceiptShelf::ClickedObject(platform::vec3) {
    UNBUILT;
}
void TReceiptShelf::OnActionClicked(int) {
    UNBUILT;
}
