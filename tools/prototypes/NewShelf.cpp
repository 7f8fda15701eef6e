#include "tools/prototypes/NewShelf.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "simulation/video/studio/CaratulaGenerator.h"

COMPONENT(NewShelf, parent, dist, displaceTime, unfoldTime, foldTime, num_games)

void NewShelf::SelectGame(int num) {
    UNBUILT;
}
void NewShelf::FoldCurrentGame() {
    UNBUILT;
}
void NewShelf::MoveShelf() {
    UNBUILT;
}
void NewShelf::completeShelfPos() {
    UNBUILT;
}
void NewShelf::unfoldComplete() {
    UNBUILT;
}
void NewShelf::updateShelfPos(float x) {
    UNBUILT;
}
void NewShelf::updateTweenOut(float amount) {
    UNBUILT;
}
platform::Routine NewShelf::cLoadGames() {
    return UNBUILT;
}
void NewShelf::Start() {
    UNBUILT;
}
void NewShelf::Update() {
    UNBUILT;
}
