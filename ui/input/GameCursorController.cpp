#include "ui/input/GameCursorController.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(GameCursorController)

platform::Ref<GameCursorController> GameCursorController::instance;

void GameCursorController::Init() {
    UNBUILT;
}
void GameCursorController::Awake() {
    UNBUILT;
}
void GameCursorController::Start() {
    UNBUILT;
}
void GameCursorController::Update() {
    UNBUILT;
}
void GameCursorController::DecideOverThing(platform::SceneObject* thing) {
    UNBUILT;
}
void GameCursorController::DecideOverInterface() {
    UNBUILT;
}
