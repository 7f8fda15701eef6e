#include "services/saving/SaveGameDataManagerPC.h"

#include "platform/core/Unbuilt.h"

void SaveGameDataManagerPC::Init(OnInitComplete _callback) {
    UNBUILT;
}
bool SaveGameDataManagerPC::ExistsAnySaveGame() {
    return UNBUILT;
}
std::vector<std::string> SaveGameDataManagerPC::GetAllSaveGameFiles() {
    return UNBUILT;
}
void SaveGameDataManagerPC::GetSaveGameData(const std::string& filename, OnGameLoaded _load_callback) {
    UNBUILT;
}
void SaveGameDataManagerPC::GetLastSaveGameData(OnGameLoaded _load_callback) {
    UNBUILT;
}
void SaveGameDataManagerPC::GetMostRecentSaveData(const std::string& filename, OnGameLoaded _load_callback) {
    UNBUILT;
}
bool SaveGameDataManagerPC::DeleteSaveGame(const std::string& filename) {
    return UNBUILT;
}
void SaveGameDataManagerPC::SaveCurrentSaveGame(const std::string& filename, std::string data,
                                                OnGameSaved _save_callback) {
    UNBUILT;
}
void SaveGameDataManagerPC::SaveCurrentSaveGameAuto(const std::string& filename, std::string data,
                                                    OnGameSaved _save_callback) {
    UNBUILT;
}
bool SaveGameDataManagerPC::HasAutoSave(const std::string& filename) {
    return UNBUILT;
}
void SaveGameDataManagerPC::ForceSaveCurrentSaveGameAuto(const std::string& filename, std::string data,
                                                         OnGameSaved _save_callback) {
    UNBUILT;
}
std::string SaveGameDataManagerPC::getValidFilename(std::string_view name) {
    return UNBUILT;
}
std::filesystem::path SaveGameDataManagerPC::getPersistentDataPath() {
    return UNBUILT;
}
std::filesystem::path SaveGameDataManagerPC::getSavegamesPath() {
    return UNBUILT;
}
std::filesystem::path SaveGameDataManagerPC::getFullFilename(std::string_view filename) {
    return UNBUILT;
}
