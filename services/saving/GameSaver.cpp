#include "services/saving/GameSaver.h"

#include "platform/core/Unbuilt.h"

std::string GameSaver::loadedSaveFilename;
std::int64_t GameSaver::lastSave{};

std::string GameSaver::GetSaveGameName() {
    return UNBUILT;
}
void GameSaver::SetSaveGameName(std::string_view _name) {
    UNBUILT;
}
std::optional<SaveMetadata> GameSaver::GetMetadata() {
    return UNBUILT;
}
void GameSaver::SaveGame(OnGameSaved _callback) {
    UNBUILT;
}
void GameSaver::SaveGameAuto(OnGameSaved _callback) {
    UNBUILT;
}
void GameSaver::LoadGame(int slot) {
    UNBUILT;
}
bool GameSaver::StartGameLoaded(const std::string& filename) {
    return UNBUILT;
}
void GameSaver::DeleteSlot(std::string_view hash) {
    UNBUILT;
}
void GameSaver::ClearOldSavegameData(float currentdate) {
    UNBUILT;
}
