// Saves that nobody asks for.
#include "data/DAOExcel.h"
#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "services/saving/GameSaver.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/AppPausedAutoSave.h"
#include "simulation/scene/Game.h"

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
        const std::string slot = GameSaver::loadedSaveFilename;
        if (slot.empty()) return;  // a house that is only looked at
        SaveGameDataManager& manager = SaveGameDataManager::Instance();
        GameSaver::lastSave = platform::Time::CalendarSeconds();
        manager.OnDiskOperationStarted.Raise();
        manager.ForceSaveCurrentSaveGameAuto(
            slot, SaveGameDataManager::CompressSaveGame(DAO::DAOExcel::getSaveGameData()), [&](bool saved) {
                if (saved) manager.Describe(manager.autoPrefix + slot, GameSaver::GetMetadata());
            });
        manager.OnDiskOperationEnded.Raise();
    });
}

void AppPausedAutoSave::OnFocus(bool focused) {
    if (!focused && Game::instance) Game::instance->ForceAutoSave();
}
void AppPausedAutoSave::OnPause(bool paused) {
    if (paused && Game::instance) Game::instance->ForceAutoSave();
}
