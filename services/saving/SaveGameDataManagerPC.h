// One file for each slot, in the folder Saves of the player's data. A save replaces only what it goes back
// to: other progress in its slot, from an older save that was opened, another machine or another game that
// runs, gets a slot of its own first.
#pragma once
#include <filesystem>
#include <mutex>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "services/saving/SaveGameDataManagerInterface.h"
#include "services/saving/SlotFiles.h"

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
    // Puts the slot's newest save first in the list and forgives its debts, so that the player can go on from
    // it after losing the game.
    void PutFirst(const std::string& filename);
    static bool IsDebtForgiven(std::string_view slot);
    virtual void ForceSaveCurrentSaveGameAuto(const std::string& filename, std::string data,
                                              OnGameSaved _save_callback);

    static std::string getValidFilename(std::string_view name);
    static std::filesystem::path getPersistentDataPath();
    static std::filesystem::path getSavegamesPath();
    static std::filesystem::path getFullFilename(std::string_view filename);

protected:
    static std::string ForgivenKey(std::string_view slot);  // in the settings, until the slot is written anew
    static std::vector<std::string> NewestFirst(std::vector<SlotFiles::Slot> slots);
    // What happened on the thread that saves, and the player should hear of.
    struct Reports {
        std::vector<SlotFiles::Kept> kept;
        std::optional<std::string> cloudProblem;  // why there is no copy, or none: it is there
    };
    Reports TakeReports();
    template <class Add>
    void Report(Add add) {
        const std::lock_guard lock(reportsMutex_);
        add(reports_);
    }
    using Kept = std::optional<SlotFiles::Kept>;
    Kept WriteHere(const std::string& filename, std::string_view data, const OnGameSaved& _save_callback);
    void ReportKept(Kept here, Kept inCloud);  // only once if both are the same save

private:
    std::string MostRecentOf(const std::string& filename);
    std::mutex reportsMutex_;
    Reports reports_;
};
