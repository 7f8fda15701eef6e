// The same files, and a copy of each in the cloud: a folder that the player keeps in step between machines
// (setting "CLOUD_FOLDER"; without it there are only the files). The one that has come further counts.
#pragma once
#include "services/saving/CloudFolder.h"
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

private:
    CloudFolder cloud_;  // read by the thread that saves: changes only while it rests
};
