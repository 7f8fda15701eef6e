#include "services/startup/Loader.h"

#include "data/WhenAnotherGameBegins.h"
#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/resources/Resources.h"
#include "platform/scene/World.h"
#include "services/interface/Ui.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "ui/framework/UIController.h"
#include "ui/framework/UILoading.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/notifications/UINotificationsManager.h"

using namespace platform;

Escenario Loader::ActualScene = Escenario::Unknown;
bool Loader::HouseChangePending = false;
Event<> Loader::eventLoadScene;

namespace {

std::string target;      // the scene that is being loaded
bool isLeaving = false;  // from the request until the old scene is gone
struct WhileLeaving {    // a guard, because leaving can also end by an exception
    WhileLeaving() { isLeaving = true; }
    ~WhileLeaving() { isLeaving = false; }
};

// If a scene can't be read, the menu opens instead. If the menu can't be read, a message appears
// and the game ends.
Routine Enter(std::string scene) {
    std::shared_ptr<SceneLoading> loading = World::Get().LoadSceneInBackground(scene);
    co_await Until([loading] { return loading->IsDone() || loading->HasFailed(); });
    if (!loading->HasFailed()) {
        Loader::UpdateActualScene(scene);
        Loader::eventLoadScene.Raise();
    } else if (scene != "main") {
        UILoading::instance().StartRoutine(Enter("main"));
    } else {
        UILoading::instance().ShowSuperAlertClose("The main menu is missing. Please install the game again.");
    }
}

Routine Leave(std::string scene) {
    if (isLeaving) co_return;
    const WhileLeaving noOther;
    co_await RealSeconds(1);
    UILoading::instance().ShowLoading([] { UILoading::instance().SetPercent(0); });
    target = std::move(scene);
    std::shared_ptr<SceneLoading> loading = World::Get().LoadSceneInBackground("Descarga");
    co_await Until([loading] { return loading->IsDone() || loading->HasFailed(); });
    if (loading->HasFailed()) UILoading::instance().StartRoutine(Enter(target));
}

}  // namespace

void Loader::LoadScene(std::string_view level) {
    if (const Ref<UIController> screens = UIController::instance) {
        if (screens->IsPauseActive()) {
            screens->HidePause();
            screens->HideAllPopups();
            screens->HideAllScreens();
        }
        if (screens->uiNotificationsManager) screens->uiNotificationsManager->GetObject().SetActive(false);
    }
    Ui::LandGains();
    if (const Ref<Engine> engine = Engine::Get()) engine->SelectVidstarAt(0);
    if (GamepadGUIController::instance) GamepadGUIController::instance->CleanScene();
    UILoading::instance().StartRoutine(Leave(std::string(level)));
}

void Loader::LoadRoom() {
    if (UIController::instance) UIController::instance->HideAllPopups();
    LoadScene(Game::currentEngine ? Join("habitacio_tavo_house", Game::currentEngine->current_house)
                                  : "main");
}

void Loader::LoadSceneDescarga() {
    if (Game::instance) Game::instance->tObjects.clear();
    Time::SetScale(1);
    UILoading::instance().StartRoutine(Enter(target));
}

void Loader::LoadSceneAdditive(std::string_view sceneName) {
    World::Get().LoadSceneInBackground(sceneName, true);
}

void Loader::UpdateActualScene(std::string_view name) {
    ActualScene = SceneKind::Of(name).scene;
}

const SceneKind& Loader::Here() {
    return SceneKind::Of(ActualScene);
}
bool Loader::IsInHouse() {
    return Here().house != SceneKind::elsewhere;
}
void Loader::Reset() {
    HouseChangePending = false;
}
void Loader::PlayerReachedNewHouse() {
    HouseChangePending = false;
}

static const DAO::WhenAnotherGameBegins forget([] { Loader::HouseChangePending = false; });
