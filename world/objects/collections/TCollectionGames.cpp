#include "world/objects/collections/TCollectionGames.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TCollectionGames, TActionObject, trDestiny)

void TCollectionGames::Start() {
    UNBUILT;
}
void TCollectionGames::ClickedObject(platform::vec3) {
    UNBUILT;
}
void TCollectionGames::OnActionClicked(int) {
    UNBUILT;
}
