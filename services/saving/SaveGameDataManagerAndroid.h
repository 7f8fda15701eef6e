// The same files, and beside them a cloud save for each slot (see CloudSaves).
#pragma once
#include <string>
#include <vector>

#include "services/saving/SaveGameDataManagerPC.h"

class SaveGameDataManagerAndroid : public SaveGameDataManagerPC {
public:
    void Init(OnInitComplete _callback) override;
    bool ExistsAnySaveGame() override;
    std::vector<std::string> GetAllSaveGameFiles() override;
    void GetSaveGameData(const std::string& filename, OnGameLoaded _load_callback) override;
    bool DeleteSaveGame(const std::string& filename) override;
    void SaveCurrentSaveGame(const std::string& filename, std::string data,
                             OnGameSaved _save_callback) override;
    void ForceSaveCurrentSaveGameAuto(const std::string& filename, std::string data,
                                      OnGameSaved _save_callback) override;

private:
    std::vector<std::string> cloudSaves_;  // by name
};
