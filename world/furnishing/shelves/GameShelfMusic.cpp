#include "world/furnishing/shelves/GameShelfMusic.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(GameShelfMusic, GameShelf)

platform::Routine GameShelfMusic::cSetBoxes() {
    return UNBUILT;
}
int GameShelfMusic::FreeGameSpaces() const {
    return UNBUILT;
}
