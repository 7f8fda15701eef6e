// One file for each slot, in the folder Saves of the player's data.
#pragma once
#include <filesystem>
#include <string>
#include <string_view>
#include <vector>

#include "services/saving/SaveGameDataManagerInterface.h"

class SaveGameDataManagerPC : public SaveGameDataManagerInterface {
public:
    void Init(OnInitComplete _callback) override;
    bool ExistsAnySaveGame() override;
    std::vector<std::string> GetAllSaveGameFiles() override;
    void GetSaveGameData(const std::string& filename, OnGameLoaded _load_callback) override;
    void GetLastSaveGameData(OnGameLoaded _load_callback) override;
    void GetMostRecentSaveData(const std::string& filename, OnGameLoaded _load_callback) override;
    bool DeleteSaveGame(const std::string& filename) override;
    void SaveCurrentSaveGame(const std::string& filename, std::string data,
                             OnGameSaved _save_callback) override;
    void SaveCurrentSaveGameAuto(const std::string& filename, std::string data,
                                 OnGameSaved _save_callback) override;
    bool HasAutoSave(const std::string& filename) override;
    virtual void ForceSaveCurrentSaveGameAuto(const std::string& filename, std::string data,
                                              OnGameSaved _save_callback);

    static std::string getValidFilename(std::string_view name);
    static std::filesystem::path getPersistentDataPath();
    static std::filesystem::path getSavegamesPath();
    static std::filesystem::path getFullFilename(std::string_view filename);
};
