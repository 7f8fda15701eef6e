// Lists, loads, saves and deletes save slots.
//     SaveGameDataManager::Instance().LoadSlot(name, [](bool loaded) { ... });
#pragma once
#include <functional>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "platform/core/Event.h"
#include "platform/core/Routine.h"
#include "services/saving/SaveGameDataManagerAndroid.h"
#include "services/saving/SaveHistory.h"
#include "services/saving/SaveMetadata.h"

class SaveGameDataManager : public SaveGameDataManagerAndroid {
public:
    using GameLoaded_Callback = std::function<void(bool loaded_ok)>;
    using SaveMetadata = ::SaveMetadata;

    static SaveGameDataManager& Instance();
    platform::Event<> OnDiskOperationStarted, OnDiskOperationEnded;

    std::vector<std::string> GetSlots();
    bool ExistsAnySlot();
    void LoadSlot(const std::string& slot_id, GameLoaded_Callback _callback);
    void LoadMostRecentSave(const std::string& slot_id, GameLoaded_Callback _callback);
    void LoadLastGame(GameLoaded_Callback _callback);
    void LoadDefaultGame(GameLoaded_Callback _callback);  // the tables of a new game
    void SaveSlot(const std::string& slot_id, OnGameSaved _callback, std::optional<SaveMetadata> metadata);
    void AutoSaveSlot(const std::string& slot_id, OnGameSaved _callback,
                      std::optional<SaveMetadata> metadata);
    // Saves at once, because the program may end in a moment.
    bool ForceAutoSaveSlot(const std::string& slot_id, const std::optional<SaveMetadata>& metadata);
    // Gives the Random_hash of the deleted save, so that its pictures can be deleted, too. It is empty if
    // another save still needs them.
    std::string DeleteSlot(const std::string& slot_id, std::function<void(bool deleted)> _callbackDelete);
    std::string GetSaveSlotDate(std::string_view slot_id);
    // Texts for the player: why the last save can't be played, why saving failed, why nothing can be saved.
    static std::string WhyNotPlayable();
    static std::string WhyNotSaved();
    static std::string WhyNothingCanBeSaved();  // empty: there is no reason

    static std::string CompressSaveGame(std::string_view data, const SaveHistory& history = {});
    static std::optional<std::string> UnCompressSaveGame(std::string_view compressed_data);

    void Update() override;
    void OnQuit() override;
    void OnDestroy() override;

private:
    struct Problem {
        int number = 0;  // an errno
        std::string text;
    };
    static Problem lastProblem;
    platform::Routine Save(std::string filename, std::string text, OnGameSaved _callback,
                           std::optional<SaveMetadata> metadata);
    // Notes what the list of saves shows about this slot.
    void Describe(const std::string& slot_id, const std::optional<SaveMetadata>& metadata);
    void TellReports();
    bool IsNeeded(std::string_view hash, const std::string& withoutSlot);
    platform::Routine Delete(std::string slot_id, std::function<void(bool deleted)> _callbackDelete);
    void ProcessLoadedGame(bool loaded_ok, const std::string& _data, const std::string& filename);
    GameLoaded_Callback _callback_load_result;
    bool isCloudTold_ = false;
};
