#include "world/furnishing/shelves/GameShelf.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/space/Collider.h"

COMPONENT(GameShelf, endFirstCameraTransform, endSecondCameraTransform, movingCamera, boxesShelfParent,
          colliderFirstShelves, colliderSecondShelves)

void GameShelf::Awake() {
    UNBUILT;
}
void GameShelf::SetBoxes() {
    UNBUILT;
}
platform::Routine GameShelf::cSetBoxes() {
    return UNBUILT;
}
void GameShelf::StartFirstCameraTransition() {
    UNBUILT;
}
void GameShelf::StartSecondCameraTransition() {
    UNBUILT;
}
void GameShelf::StartCloseCameraTransition() {
    UNBUILT;
}
void GameShelf::ShowScreenGames() {
    UNBUILT;
}
void GameShelf::ShowScreenConsoles() {
    UNBUILT;
}
void GameShelf::CancellAllTransitions() {
    UNBUILT;
}
