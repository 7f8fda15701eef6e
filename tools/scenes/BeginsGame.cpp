#include "tools/scenes/BeginsGame.h"

#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "simulation/scene/Game.h"
#include "tools/scenes/PreparedGame.h"

using namespace platform;

COMPONENT(BeginsGame, game)

void BeginsGame::Start() {
    static Ref<BeginsGame> before;
    if (before) before->GetObject().Destroy();
    before = this;
    const std::vector<std::string_view> words = Words(game);
    World::Get().KeepAcrossScenes(GetObject());
    World::Get().LoadScene(PreparedGame::Prepare({words.begin(), words.end()}));
    StartRoutine([](Ref<SceneObject> tools) -> Routine {
        co_await Until([] { return Game::instance && Game::instance->loaded && !Game::instance->loading; });
        for (const auto& tool : tools->GetChildren()) tool->SetActive(true);
    }(GetObject()));
}
