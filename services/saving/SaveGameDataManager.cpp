#include "services/saving/SaveGameDataManager.h"

#include <algorithm>

#include "data/DAOExcel.h"
#include "data/SaveGameDataManagerHelper.h"
#include "data/tables/Savegame.h"
#include "platform/core/Log.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/system/Coding.h"
#include "services/saving/SaveThread.h"
#include "services/settings/PlayerPrefsCustom.h"
#include "services/texts/CalendarDate.h"
#include "services/texts/LocaleManager.h"

using namespace platform;
using DAO::DAOExcel;

COMPONENT(SaveGameDataManager)

Event<> SaveGameDataManager::DiskFullExceptionAction;

SaveGameDataManager& SaveGameDataManager::Instance() {
    static Ref<SaveGameDataManager> manager;
    if (!manager) {
        SceneObject& object = World::Get().Add(std::make_unique<SceneObject>("SaveGameDataManager"));
        World::Get().KeepAcrossScenes(object);
        manager = object.AddComponent<SaveGameDataManager>();
    }
    return *manager;
}

// ---- The text of a save, as it is stored

std::string SaveGameDataManager::CompressSaveGame(std::string_view data) {
    return ToBase64(Gzip(data, 9));
}

std::optional<std::string> SaveGameDataManager::UnCompressSaveGame(std::string_view compressed_data) {
    const std::optional<std::string> packed = FromBase64(compressed_data);
    std::optional<std::string> data = packed ? Gunzip(*packed) : std::nullopt;
    if (!data) LogWarning("<color=red>Unable to uncompress</color>");
    return data;
}

// ---- Lists

std::vector<std::string> SaveGameDataManager::GetSlots() {
    return GetAllSaveGameFiles();
}
bool SaveGameDataManager::ExistsAnySlot() {
    return ExistsAnySaveGame();
}
std::string SaveGameDataManager::GetSaveSlotDate(std::string_view slot_id) {
    return PlayerPrefsCustom::GetString(Join("metadata_", slot_id, "_date"), "-");
}

// ---- Loading

void SaveGameDataManager::LoadSlot(const std::string& slot_id, GameLoaded_Callback _callback) {
    _callback_load_result = std::move(_callback);
    GetSaveGameData(slot_id, [this](bool ok, const std::string& data, const std::string& name) {
        ProcessLoadedGame(ok, data, name);
    });
}

void SaveGameDataManager::LoadMostRecentSave(const std::string& slot_id, GameLoaded_Callback _callback) {
    _callback_load_result = std::move(_callback);
    GetMostRecentSaveData(slot_id, [this](bool ok, const std::string& data, const std::string& name) {
        ProcessLoadedGame(ok, data, name);
    });
}

void SaveGameDataManager::LoadLastGame(GameLoaded_Callback _callback) {
    _callback_load_result = std::move(_callback);
    GetLastSaveGameData([this](bool ok, const std::string& data, const std::string& name) {
        ProcessLoadedGame(ok, data, name);
    });
}

void SaveGameDataManager::LoadGameDialog(GameLoaded_Callback _callback) {
    _callback_load_result = std::move(_callback);
    GetSaveGameDataDialog({});
}

void SaveGameDataManager::LoadDefaultGame(GameLoaded_Callback _callback) {
    DAOExcel::loadGame(DAOExcel::getDefaultDinData());
    if (_callback) _callback(true);
}

void SaveGameDataManager::ProcessLoadedGame(bool loaded_ok, const std::string& _data,
                                            const std::string& filename) {
    const GameLoaded_Callback callback = _callback_load_result;
    LogInfo(loaded_ok ? "ProcessLoadedGame OK" : "ProcessLoadedGame KO");
    if (loaded_ok) {
        lastSlotDataLoaded = _data;
        const std::optional<std::string> text = UnCompressSaveGame(_data);
        DAOExcel::loadGame(text ? std::optional<std::string_view>(*text) : std::nullopt, {}, !text);
        loaded_ok = DAOExcel::Savegame && DAOExcel::Savegame->size() > 0;
        if (!loaded_ok)
            LogWarning("The save ", filename, " can't be played: ", SaveGameDataManagerHelper::problem);
    }
    if (callback) callback(loaded_ok);
}

std::string SaveGameDataManager::WhyNotPlayable() {
    return LocaleManager::getLiteral(SaveGameDataManagerHelper::isFromNewerGame ? "_newer_savegame"
                                                                                : "_corrupt_savegame");
}

// ---- Saving

void SaveGameDataManager::SaveSlot(const std::string& slot_id, OnGameSaved _callback,
                                   std::optional<SaveMetadata> metadata) {
    StartRoutine(Save(slot_id, DAOExcel::getSaveGameData(), std::move(_callback), std::move(metadata)));
}

void SaveGameDataManager::AutoSaveSlot(const std::string& slot_id, OnGameSaved _callback,
                                       std::optional<SaveMetadata> metadata) {
    SaveSlot(autoPrefix + slot_id, std::move(_callback), std::move(metadata));
}

void SaveGameDataManager::Describe(const std::string& slot_id, const std::optional<SaveMetadata>& metadata) {
    PlayerPrefsCustom::SetString(Join("metadata_", slot_id, "_date"),
                                 CalendarDate::Now().Format("dd/MM/yyyy HH:mm"));
    if (metadata) metadata->saveData(slot_id);
    PlayerPrefsCustom::Save();
}

// Its text was taken at the request, so a game that begins meanwhile never gets into this slot. The lines
// that describe the save change only when it is there.
Routine SaveGameDataManager::Save(std::string filename, std::string text, OnGameSaved _callback,
                                  std::optional<SaveMetadata> metadata) {
    OnDiskOperationStarted.Raise();
    const auto isSaved = std::make_shared<std::optional<bool>>();
    SaveThread::Add(
        filename,
        [this, filename, text = std::move(text)] {
            bool isGood = false;
            SaveCurrentSaveGame(filename, CompressSaveGame(text), [&](bool saved) { isGood = saved; });
            return isGood;
        },
        [isSaved, filename, metadata = std::move(metadata)](bool saved) {
            *isSaved = saved;
            if (saved) Describe(filename, metadata);
        });
    co_await Until([isSaved] { return isSaved->has_value(); });
    OnDiskOperationEnded.Raise();
    if (_callback) _callback(**isSaved);
}

std::string SaveGameDataManager::DeleteSlot(const std::string& slot_id,
                                            std::function<void(bool deleted)> _callbackDelete) {
    std::string hash;
    bool isRead = false;
    GetSaveGameData(slot_id, [&](bool ok, const std::string& data, const std::string&) {
        isRead = ok;
        const std::optional<std::string> text = ok ? UnCompressSaveGame(data) : std::nullopt;
        if (!text) return;  // a broken one can be deleted too
        DAOExcel::loadGame(*text);
        if (const auto save = DAOExcel::Savegame->fill().front()) hash = save->Random_hash;
    });
    const std::string other =
        slot_id.starts_with(autoPrefix) ? slot_id.substr(autoPrefix.size()) : autoPrefix + slot_id;
    if (std::ranges::count(GetSlots(), other) > 0) hash.clear();  // it still shows the same pictures
    if (isRead)
        StartRoutine(Delete(slot_id, std::move(_callbackDelete)));
    else if (_callbackDelete)
        _callbackDelete(false);
    return hash;
}

Routine SaveGameDataManager::Delete(std::string slot_id, std::function<void(bool deleted)> _callbackDelete) {
    OnDiskOperationStarted.Raise();
    co_await NextFrame();
    const bool isGone = DeleteSaveGame(slot_id);
    if (isGone) {
        PlayerPrefsCustom::DeleteKey(Join("metadata_", slot_id));
        PlayerPrefsCustom::DeleteKey(Join("metadata_", slot_id, "_date"));
    }
    co_await NextFrame();
    OnDiskOperationEnded.Raise();
    PlayerPrefsCustom::Save();
    co_await NextFrame();
    if (_callbackDelete) _callbackDelete(isGone);
}

// ---- Other

Routine SaveGameDataManager::SavePlayerPrefs(std::string data) {
    OnDiskOperationStarted.Raise();
    co_await NextFrame();
    SaveCurrentSaveGame("PlayerPrefs.dat", std::move(data), {});
    co_await NextFrame();
    OnDiskOperationEnded.Raise();
}

void SaveGameDataManager::LoadPlayerPrefs(OnGameLoaded _callback) {
    GetSaveGameData("PlayerPrefs.dat", std::move(_callback));
}

void SaveGameDataManager::HandleDiskFullException(std::string_view problem) {
    if (!problem.empty()) LogWarning(problem);
    DiskFullExceptionAction.Raise();
}

void SaveGameDataManager::Out() {
    Terminate();
}
void SaveGameDataManager::Update() {
    SaveThread::Update();
}

void SaveGameDataManager::OnQuit() {
    SaveThread::Finish();
    SaveThread::Update();
    Out();
}
