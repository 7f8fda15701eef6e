#include "services/startup/Loader.h"

#include "data/WhenAnotherGameBegins.h"
#include "data/tables/Player_dataQueries.h"
#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/resources/Resources.h"
#include "platform/scene/World.h"
#include "services/interface/Ui.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/narrative/Paso.h"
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

constexpr std::string_view houseToReach = "house_to_reach";  // a saved number; 0: the star has arrived
constexpr int lastHouse = 5;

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
    if (Game::currentEngine && IsFilmOnTheWay()) return LoadScene("Final Cinematic");  // comes back here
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

void Loader::BeginMove(int house) {
    HouseChangePending = true;
    DAO::SaveNumber(houseToReach, house);
}
void Loader::GoOnWithMove() {
    // Saves of version 2.1 don't say that the star is on the way. But the story knows who was on the Moon.
    const Engine& engine = *Engine::Get();
    if (!DAO::HasSavedNumber(houseToReach) && engine.current_house == lastHouse &&
        !engine.narrativa->IsPasoCompleted(Paso::Casa6_Inicio))
        DAO::SaveNumber(houseToReach, lastHouse);
    HouseChangePending = DAO::SavedNumber(houseToReach) > 0;
}
bool Loader::IsFilmOnTheWay() {
    return DAO::SavedNumber(houseToReach) == lastHouse;
}
void Loader::PassFilm() {
    if (IsFilmOnTheWay()) DAO::SaveNumber(houseToReach, 0);
}
void Loader::PlayerReachedNewHouse() {
    if (std::exchange(HouseChangePending, false)) DAO::SaveNumber(houseToReach, 0);
}

static const DAO::WhenAnotherGameBegins forget([] { Loader::HouseChangePending = false; });
