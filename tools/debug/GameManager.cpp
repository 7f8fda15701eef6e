#include "tools/debug/GameManager.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(GameManager)

bool GameManager::condition_wait_;

platform::Routine GameManager::playSceneAndBlock(std::string scene_name) {
    return UNBUILT;
}
void GameManager::GoNextPhase() {
    UNBUILT;
}
void GameManager::Start() {
    UNBUILT;
}
