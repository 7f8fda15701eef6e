#include "services/saving/SaveGameDataManager.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(SaveGameDataManager)

platform::Event<> SaveGameDataManager::DiskFullExceptionAction;

SaveGameDataManager& SaveGameDataManager::Instance() {
    UNBUILT;
    static SaveGameDataManager none;
    return none;
}
std::vector<std::string> SaveGameDataManager::GetSlots() {
    return UNBUILT;
}
bool SaveGameDataManager::ExistsAnySlot() {
    return UNBUILT;
}
void SaveGameDataManager::LoadSlot(const std::string& slot_id, GameLoaded_Callback _callback) {
    UNBUILT;
}
void SaveGameDataManager::LoadMostRecentSave(const std::string& slot_id, GameLoaded_Callback _callback) {
    UNBUILT;
}
void SaveGameDataManager::LoadLastGame(GameLoaded_Callback _callback) {
    UNBUILT;
}
void SaveGameDataManager::LoadGameDialog(GameLoaded_Callback _callback) {
    UNBUILT;
}
void SaveGameDataManager::LoadDefaultGame(GameLoaded_Callback _callback) {
    UNBUILT;
}
void SaveGameDataManager::SaveSlot(const std::string& slot_id, OnGameSaved _callback,
                                   std::optional<SaveMetadata> metadata) {
    UNBUILT;
}
void SaveGameDataManager::AutoSaveSlot(const std::string& slot_id, OnGameSaved _callback,
                                       std::optional<SaveMetadata> metadata) {
    UNBUILT;
}
std::string SaveGameDataManager::DeleteSlot(const std::string& slot_id,
                                            std::function<void(bool deleted)> _callbackDelete) {
    return UNBUILT;
}
std::string SaveGameDataManager::GetSaveSlotDate(std::string_view slot_id) {
    return UNBUILT;
}
std::string SaveGameDataManager::CompressSaveGame(std::string_view data) {
    return UNBUILT;
}
std::optional<std::string> SaveGameDataManager::UnCompressSaveGame(std::string_view compressed_data) {
    return UNBUILT;
}
platform::Routine SaveGameDataManager::SavePlayerPrefs(std::string data) {
    return UNBUILT;
}
void SaveGameDataManager::LoadPlayerPrefs(OnGameLoaded _callback) {
    UNBUILT;
}
void SaveGameDataManager::HandleDiskFullException(std::string_view problem) {
    UNBUILT;
}
void SaveGameDataManager::Out() {
    UNBUILT;
}
void SaveGameDataManager::OnQuit() {
    UNBUILT;
}
void SaveGameDataManager::ProcessLoadedGame(bool loaded_ok, const std::string& _data,
                                            const std::string& filename) {
    UNBUILT;
}
