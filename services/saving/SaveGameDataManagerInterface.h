// Where the texts of save slots are kept. What each operation means: SaveGameDataManagerPC.
#pragma once
#include <functional>
#include <string>
#include <string_view>
#include <vector>

#include "platform/scene/Component.h"

class SaveGameDataManagerInterface : public platform::Component {
public:
    using OnInitComplete = std::function<void()>;
    using OnGameLoaded =
        std::function<void(bool loaded_ok, const std::string& data, const std::string& filename)>;
    using OnGameSaved = std::function<void(bool saved_ok)>;
    static constexpr std::string_view DBDefaultExtension = ".vsg";
    static inline const std::string autoPrefix = "_auto_";  // of the automatic save of a slot

    static std::string lastSlotDataLoaded;  // as it was stored
    static std::string lastSlotPathLoaded;
    bool initialized = false;

    virtual void Init(OnInitComplete _callback) = 0;
    virtual bool ExistsAnySaveGame() = 0;
    virtual std::vector<std::string> GetAllSaveGameFiles() = 0;  // the newest first
    virtual void GetSaveGameData(const std::string& filename, OnGameLoaded _load_callback) = 0;
    virtual void GetLastSaveGameData(OnGameLoaded _load_callback) = 0;
    virtual void GetMostRecentSaveData(const std::string& filename, OnGameLoaded _load_callback) = 0;
    virtual bool DeleteSaveGame(const std::string& filename) = 0;
    virtual void SaveCurrentSaveGame(const std::string& filename, std::string data,
                                     OnGameSaved _save_callback) = 0;
    virtual void SaveCurrentSaveGameAuto(const std::string& filename, std::string data,
                                         OnGameSaved _save_callback) = 0;
    virtual bool HasAutoSave(const std::string& filename) = 0;
};
