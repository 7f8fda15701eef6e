// Saves that nobody asks for.
#include "data/DAOExcel.h"
#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "services/saving/GameSaver.h"
#include "services/settings/PlayerPrefsCustom.h"
#include "services/texts/CalendarDate.h"
#include "simulation/engine/AppPausedAutoSave.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/Game.h"

COMPONENT(AppPausedAutoSave)

void Game::AutoSave() {
    platform::LogInfo("AutoSave Game");
    GameSaver::SaveGameAuto([](bool saved) {
        if (saved)
            platform::LogInfo("AutoSave Game Ok");
        else
            platform::LogWarning("AutoSave Game failed --> No Disk Space?");
    });
}

void Game::ForceAutoSave() {
    platform::LogInfo("ForceAutoSave Game");
    if (!engine || !loaded) return platform::LogInfo("Engine.Get() NULL -> NO ForceAutoSave");
    engine->save([] {
        SaveGameDataManager& manager = SaveGameDataManager::Instance();
        GameSaver::lastSave = platform::Time::CalendarSeconds();
        const std::string slot = GameSaver::loadedSaveFilename;
        manager.OnDiskOperationStarted.Raise();
        PlayerPrefsCustom::SetString("metadata__auto_" + slot + "_date",
                                     CalendarDate::Now().Format("dd/MM/yyyy HH:mm"));
        if (const auto metadata = GameSaver::GetMetadata()) metadata->saveData("_auto_" + slot);
        manager.ForceSaveCurrentSaveGameAuto(
            slot, SaveGameDataManager::CompressSaveGame(DAO::DAOExcel::getSaveGameData()), {});
        manager.OnDiskOperationEnded.Raise();
        PlayerPrefsCustom::Save();
    });
}

void AppPausedAutoSave::OnFocus(bool focused) {
    if (!focused && Game::instance) Game::instance->ForceAutoSave();
}
void AppPausedAutoSave::OnPause(bool paused) {
    if (paused && Game::instance) Game::instance->ForceAutoSave();
}
