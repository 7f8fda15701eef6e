#include "characters/animation/ConsolePlay.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(ConsolePlay, mando, beingUsed)

void ConsolePlay::Grab(PlayerStateManager& holder) {
    UNBUILT;
}
void ConsolePlay::GrabCopy(PlayerStateManager& holder) {
    UNBUILT;
}
void ConsolePlay::Leave() {
    UNBUILT;
}
void ConsolePlay::LeaveCopy() {
    UNBUILT;
}
void ConsolePlay::GrabIpad(PlayerStateManager& holder) {
    UNBUILT;
}
void ConsolePlay::GrabIpadCopy(PlayerStateManager& holder) {
    UNBUILT;
}
void ConsolePlay::LeaveTabletCopy() {
    UNBUILT;
}
void ConsolePlay::GrabPortable(PlayerStateManager& holder) {
    UNBUILT;
}
void ConsolePlay::GrabPortableCopy(PlayerStateManager& holder) {
    UNBUILT;
}
void ConsolePlay::LeavePortableCopy() {
    UNBUILT;
}
void ConsolePlay::LeaveNonPad() {
    UNBUILT;
}
void ConsolePlay::Start() {
    UNBUILT;
}
