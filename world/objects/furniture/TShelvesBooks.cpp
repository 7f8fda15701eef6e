#include "world/objects/furniture/TShelvesBooks.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TShelvesBooks, TActionObject, book)

void TShelvesBooks::Start() {
    UNBUILT;
}
void TShelvesBooks::ClickedObject(platform::vec3) {
    UNBUILT;
}
void TShelvesBooks::OnActionClicked(int) {
    UNBUILT;
}
void TShelvesBooks::SetBookToPlayer(Character) {
    UNBUILT;
}
void TShelvesBooks::RestoreBook() {
    UNBUILT;
}
