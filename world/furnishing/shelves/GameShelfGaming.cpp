#include "world/furnishing/shelves/GameShelfGaming.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(GameShelfGaming, GameShelf, orientation, consolesRefs, shelveWidth, shelveHeight, shelveSpace,
               shelveLevels)

void GameShelfGaming::Awake() {
    UNBUILT;
}
platform::Routine GameShelfGaming::cSetBoxes() {
    return UNBUILT;
}
int GameShelfGaming::FreeGameSpaces() const {
    return UNBUILT;
}
void GameShelfGaming::SetConsoles() {
    UNBUILT;
}
bool GameShelfGaming::CanPurchaseConsole() const {
    return UNBUILT;
}
