#include "world/furnishing/shelves/GameShelfModa.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(GameShelfModa, GameShelf)

platform::Routine GameShelfModa::cSetBoxes() {
    return UNBUILT;
}
int GameShelfModa::FreeGameSpaces() const {
    return UNBUILT;
}
