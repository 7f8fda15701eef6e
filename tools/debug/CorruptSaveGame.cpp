/*
 * On start, reads the file that a setting names and logs its text twice, first as stored and then
 * uncompressed.
 */
#include "tools/debug/CorruptSaveGame.h"

#include "platform/core/Files.h"
#include "platform/core/Log.h"
#include "platform/scene/ComponentType.h"
#include "platform/system/Settings.h"
#include "services/saving/SaveGameDataManager.h"
#include "tools/debug/OnScreenLog.h"

using namespace platform;

COMPONENT(CorruptSaveGame)

void CorruptSaveGame::Start() {
    const std::string path = Settings::GetText("BROKEN_SAVE");
    const auto stored = Files::Read(path);
    if (!stored) return OnScreenLog::Add("The setting BROKEN_SAVE names no file that can be read.");
    LogInfo(*stored);
    // If no uncompressed text comes back, this logs an empty one; the stored form is already
    // written by then.
    LogInfo(SaveGameDataManager::UnCompressSaveGame(*stored).value_or(""));
}
