// Saves that nobody asks for.
#include <utility>

#include "data/tables/Savegame.h"
#include "data/tables/SavegameQueries.h"
#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/system/System.h"
#include "services/interface/Ui.h"
#include "services/saving/GameSaver.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/AppPausedAutoSave.h"
#include "simulation/scene/Game.h"

using namespace platform;

COMPONENT(AppPausedAutoSave)

// Of a lost game, what was saved before is kept: that can still be played.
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
        if (slot.empty()) return;  // a house that is only looked at
        GameSaver::lastSave = Time::CalendarSeconds();
        isSaved = SaveGameDataManager::Instance().ForceAutoSaveSlot(slot, GameSaver::GetMetadata());
    });
    return isSaved;
}

// ---- The player turns away

static void SaveNow() {
    if (Game::instance && !Game::instance->ForceAutoSave()) Ui::ShowDiskFullAdvise();
}

void AppPausedAutoSave::OnFocus(bool focused) {
    if (!focused) SaveNow();
}
void AppPausedAutoSave::OnPause(bool paused) {
    if (paused) SaveNow();
}

// ---- The program is to end

void AppPausedAutoSave::Awake() {
    Listen(System::Closing(), [this](bool& stays) { stays = !LetsClose(); });
}

static bool IsBetweenScenes() {
    const Ref<Game> game = Game::instance;
    return Game::currentEngine || (game && game->engine && !game->loaded);
}

// Whoever closes a second time doesn't answer the question, or can't.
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

// Between two scenes there is no game that could be saved.
Routine AppPausedAutoSave::CloseWhenLoaded() {
    constexpr double patience = 60;  // seconds; what isn't loaded by then never will be
    co_await Until(
        [end = Time::RealNow() + patience] { return !IsBetweenScenes() || Time::RealNow() > end; });
    isWaiting_ = false;
    IsBetweenScenes() ? System::Quit() : System::Close();
}
