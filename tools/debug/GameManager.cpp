/*
 * An endless routine loads two scenes by turns and halts after each load until a button calls
 * GoNextPhase. The two sides meet in one static flag, so the button needs no reference to the
 * manager.
 */
#include "tools/debug/GameManager.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Button.h"

using namespace platform;

COMPONENT(GameManager, first, second)
COMPONENT(NextPhaseButton)

bool GameManager::condition_wait_;

void GameManager::Start() {
    // Without this the manager would go with its scene at the first load.
    World::Get().KeepAcrossScenes(GetObject());
    StartRoutine(TakeTurns());
}

Routine GameManager::TakeTurns() {
    for (;;) {
        co_await playSceneAndBlock(first);
        co_await playSceneAndBlock(second);
    }
}

Routine GameManager::playSceneAndBlock(std::string scene_name) {
    World::Get().LoadScene(scene_name);
    condition_wait_ = true;
    co_await Until([] { return !condition_wait_; });
}
void GameManager::GoNextPhase() {
    condition_wait_ = false;
}

void NextPhaseButton::Awake() {
    Listen(GetObject().NeedComponent<Button>().clicked, [] { GameManager::GoNextPhase(); });
}
