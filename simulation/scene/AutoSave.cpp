// Saves that the game makes by itself.
#include <utility>

#include "data/tables/Savegame.h"
#include "data/tables/SavegameQueries.h"
#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/system/System.h"
#include "services/interface/Ui.h"
#include "services/saving/GameSaver.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/AppPausedAutoSave.h"
#include "simulation/scene/Game.h"

using namespace platform;

COMPONENT(AppPausedAutoSave)

// A lost game isn't saved, because the player can go on from the save before.
static bool IsLost(const std::shared_ptr<Engine>& engine) {
    return engine && engine->savegameData && DAO::IsLost(*engine->savegameData);
}

void Game::Save() {
    if (IsLost(engine)) return;
    GameSaver::SaveGame([](bool saved) {
        if (saved) return;
        LogWarning("Save Game failed --> No Disk Space?");
        Ui::ShowDiskFullAdvise();
    });
}

void Game::AutoSave() {
    if (IsLost(engine)) return;
    LogInfo("AutoSave Game");
    GameSaver::SaveGameAuto([](bool saved) {
        if (saved)
            LogInfo("AutoSave Game Ok");
        else
            LogWarning("AutoSave Game failed --> No Disk Space?");
    });
}

bool Game::ForceAutoSave() {
    LogInfo("ForceAutoSave Game");
    if (!engine || !loaded) return LogInfo("Engine.Get() NULL -> NO ForceAutoSave"), true;
    if (IsLost(engine)) return true;
    bool isSaved = true;
    engine->save([&] {
        const std::string slot = GameSaver::loadedSaveFilename;
        if (slot.empty()) return;  // a scene that was opened directly has no slot
        GameSaver::lastSave = Time::CalendarSeconds();
        isSaved = SaveGameDataManager::Instance().ForceAutoSaveSlot(slot, GameSaver::GetMetadata());
    });
    return isSaved;
}

// ---- The player turns to another program.

static void SaveNow() {
    const Ref<Game>& game = Game::instance;
    // A save would end a party that the house is just about to take up again.
    if (!game || (Loader::IsInHouse() && !game->isHouseReady)) return;
    if (!game->ForceAutoSave()) Ui::ShowDiskFullAdvise();
}

void AppPausedAutoSave::OnFocus(bool focused) {
    if (!focused) SaveNow();
}
void AppPausedAutoSave::OnPause(bool paused) {
    if (paused) SaveNow();
}

// ---- The program is asked to close.

void AppPausedAutoSave::Awake() {
    Listen(System::Closing(), [this](bool& stays) { stays = !LetsClose(); });
}

static bool IsBetweenScenes() {
    const Ref<Game> game = Game::instance;
    return Game::currentEngine || (game && game->engine && !game->loaded);
}

// Tells whether the program may close now. If the question below is open already, a second attempt closes the
// program, because the player may not want, or be able, to answer.
bool AppPausedAutoSave::LetsClose() {
    if (isAsking_) return true;
    if (IsBetweenScenes()) {
        if (!std::exchange(isWaiting_, true)) StartRoutine(CloseWhenLoaded());
        return false;
    }
    if (!Game::instance || Game::instance->ForceAutoSave() || !Ui::Exists()) return true;
    isAsking_ = true;
    Ui::AskBeforeLoss(LocaleManager::getLiteral("_close_unsaved", "why", SaveGameDataManager::WhyNotSaved()),
                      LocaleManager::getLiteral("_ui_salir_sin_guardar"),
                      LocaleManager::getLiteral("pause_continue"), [self = Ref(this)](bool leaves) {
                          if (leaves) return System::Quit();
                          if (self) self->isAsking_ = false;
                      });
    return false;
}

// Waits for the next scene before closing, because the game can't be saved between two scenes.
Routine AppPausedAutoSave::CloseWhenLoaded() {
    constexpr double patience = 60;  // seconds; after that, loading has failed
    co_await Until(
        [end = Time::RealNow() + patience] { return !IsBetweenScenes() || Time::RealNow() > end; });
    isWaiting_ = false;
    IsBetweenScenes() ? System::Quit() : System::Close();
}
