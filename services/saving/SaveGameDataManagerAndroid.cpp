#include "services/saving/SaveGameDataManagerAndroid.h"

#include "platform/core/Unbuilt.h"

void SaveGameDataManagerAndroid::Init(OnInitComplete _callback) {
    UNBUILT;
}
bool SaveGameDataManagerAndroid::ExistsAnySaveGame() {
    return UNBUILT;
}
std::vector<std::string> SaveGameDataManagerAndroid::GetAllSaveGameFiles() {
    return UNBUILT;
}
void SaveGameDataManagerAndroid::GetSaveGameData(const std::string& filename, OnGameLoaded _load_callback) {
    UNBUILT;
}
bool SaveGameDataManagerAndroid::DeleteSaveGame(const std::string& filename) {
    return UNBUILT;
}
void SaveGameDataManagerAndroid::SaveCurrentSaveGame(const std::string& filename, std::string data,
                                                     OnGameSaved _save_callback) {
    UNBUILT;
}
void SaveGameDataManagerAndroid::ForceSaveCurrentSaveGameAuto(const std::string& filename, std::string data,
                                                              OnGameSaved _save_callback) {
    UNBUILT;
}
