// Between the running game and its slot: saves it, enters a slot that was loaded, tidies up old rows.
#pragma once
#include <cstdint>
#include <optional>
#include <string>
#include <string_view>

#include "services/saving/SaveGameDataManager.h"

struct GameSaver {
    using OnGameSaved = SaveGameDataManagerInterface::OnGameSaved;
    static std::string loadedSaveFilename;  // of the slot in play; empty before the first save
    static std::int64_t lastSave;           // when, in seconds since 1970
    static bool wasUnplayable;              // the slot that was entered last; the menu has to say so

    static std::string GetSaveGameName();
    static void SetSaveGameName(std::string_view _name);
    static std::optional<SaveMetadata> GetMetadata();
    static void SaveGame(OnGameSaved _callback);
    static void SaveGameAuto(OnGameSaved _callback);
    static void LoadGame(int slot);
    static bool StartGameLoaded(const std::string& filename);
    static void DeleteSlot(std::string_view hash);
    static void ClearOldSavegameData(float currentdate);
};
