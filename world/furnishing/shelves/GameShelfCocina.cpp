#include "world/furnishing/shelves/GameShelfCocina.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(GameShelfCocina, GameShelf)

platform::Routine GameShelfCocina::cSetBoxes() {
    return UNBUILT;
}
int GameShelfCocina::FreeGameSpaces() const {
    return UNBUILT;
}
