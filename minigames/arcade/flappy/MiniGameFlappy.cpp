#include "minigames/arcade/flappy/MiniGameFlappy.h"

#include "minigames/arcade/flappy/FlappyPlayer.h"
#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(MiniGameFlappy, MiniGameAbstract, countdown, cloudPrefab, pipePrefab, scenePlayer,
               backMoveParent, gameParent, objectsStart, objectsEnd, ground, ceil, cloudFrequency,
               pipeFrequency)

void MiniGameFlappy::Init(int, GameEndedDelegate) {
    UNBUILT;
}
void MiniGameFlappy::CountDownUpdate() {
    UNBUILT;
}
void MiniGameFlappy::CountDownEnd() {
    UNBUILT;
}
void MiniGameFlappy::GameUpdate() {
    UNBUILT;
}
void MiniGameFlappy::OnGameEnd() {
    UNBUILT;
}
void MiniGameFlappy::CloudBackToBucket(FlappyCloud&) {
    UNBUILT;
}
void MiniGameFlappy::PipeBackToBucket(FlappyPipe&) {
    UNBUILT;
}
