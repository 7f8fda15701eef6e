#include "services/saving/SaveGameDataManager.h"

#include <algorithm>
#include <cerrno>
#include <utility>

#include "data/DAOExcel.h"
#include "data/OfThisGame.h"
#include "data/SaveGameDataManagerHelper.h"
#include "data/tables/Savegame.h"
#include "platform/core/Files.h"
#include "platform/core/Log.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/system/Coding.h"
#include "services/interface/Ui.h"
#include "services/saving/SaveThread.h"
#include "services/settings/PlayerPrefsCustom.h"
#include "services/texts/CalendarDate.h"
#include "services/texts/LocaleManager.h"

using namespace platform;
using DAO::DAOExcel;

COMPONENT(SaveGameDataManager)

SaveGameDataManager::Problem SaveGameDataManager::lastProblem;

static DAO::OfThisGame<SaveHistory> played;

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

std::string SaveGameDataManager::CompressSaveGame(std::string_view data, const SaveHistory& history) {
    return ToBase64(Gzip(data, 9, history.ToString()));
}

std::optional<std::string> SaveGameDataManager::UnCompressSaveGame(std::string_view compressed_data) {
    constexpr std::size_t tooLarge = 128 << 20;  // bytes; far more than a real save has
    const std::optional<std::string> packed = FromBase64(compressed_data);
    std::optional<std::string> data = packed ? Gunzip(*packed, tooLarge) : std::nullopt;
    if (!data) LogWarning("<color=red>Unable to uncompress</color>");
    return data;
}

// ---- Listing the slots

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
        *played = SaveHistory::Of(_data);
        loaded_ok = DAOExcel::Savegame && DAOExcel::Savegame->size() > 0;
        if (!loaded_ok)
            LogWarning("The save ", filename, " can't be played: ", SaveGameDataManagerHelper::problem);
    }
    if (callback) callback(loaded_ok);
}

// ---- What the player is told

std::string SaveGameDataManager::WhyNotPlayable() {
    return LocaleManager::getLiteral(SaveGameDataManagerHelper::isFromNewerGame ? "_newer_savegame"
                                                                                : "_corrupt_savegame");
}

std::string SaveGameDataManager::WhyNotSaved() {
    const auto [number, text] = lastProblem;
    const std::string folder = getSavegamesPath().string();
    const bool isFull = number == ENOSPC || number == EDQUOT;
    const bool isForbidden = number == EACCES || number == EPERM || number == EROFS;
    return LocaleManager::getLiteral(isFull        ? "_disk_is_full_error_message"
                                     : isForbidden ? "_not_saved_forbidden"
                                                   : "_not_saved",
                                     "folder", folder, "reason", text);
}

std::string SaveGameDataManager::WhyNothingCanBeSaved() {
    if (Files::CanWrite(getSavegamesPath())) return {};
    return LocaleManager::getLiteral("_nothing_can_be_saved", "reason", Files::Problem());
}

// Gives the day that the game in a save has reached, as a text; "?" if the save can't be read.
static std::string DateOf(const std::string& stored) {
    const std::string text = SaveGameDataManager::UnCompressSaveGame(stored).value_or("");
    const std::size_t at = text.find("###Savegame\n");
    const std::vector<std::string_view> lines =
        Split(std::string_view(text).substr(std::min(at, text.size()), 4096), '\n');
    if (lines.size() < 3) return "?";
    const std::vector<std::string_view> columns = Split(lines[1], '\t'), values = Split(lines[2], '\t');
    const auto column = std::size_t(std::ranges::find(columns, "Current_date") - columns.begin());
    const auto day = column < values.size() ? ToNumber(values[column]) : std::nullopt;
    return day ? LocaleManager::formatDate(float(*day), "default") : "?";
}

void SaveGameDataManager::TellReports() {
    const Reports reports = TakeReports();
    for (const auto& [slot, keptAs, stored] : reports.kept) {
        SaveMetadata metadata = SaveMetadata::parse(slot);
        const std::string date = DateOf(stored);
        metadata.alias = LocaleManager::getLiteral("_kept_savegame", "name", metadata.alias, "date", date);
        metadata.saveData(keptAs);
        PlayerPrefsCustom::SetString(Join("metadata_", keptAs, "_date"), GetSaveSlotDate(slot));
        News news(News::EType::SYSTEM_ALERT);
        news.title = LocaleManager::getLiteral("_kept_savegame_title");
        news.des = LocaleManager::getLiteral("_kept_savegame_news", "date", date);
        news.color = News::eventcolor::blue;
        news.waitTime = 20;
        Ui::Tell(std::move(news));
    }
    if (!reports.cloudProblem || std::exchange(isCloudTold_, !reports.cloudProblem->empty()) ||
        reports.cloudProblem->empty())
        return;
    News news(News::EType::WARNING);
    news.title = LocaleManager::getLiteral("_cloud_failed_title");
    news.des = LocaleManager::getLiteral("_cloud_failed", "reason", *reports.cloudProblem);
    Ui::Tell(std::move(news));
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

bool SaveGameDataManager::ForceAutoSaveSlot(const std::string& slot_id,
                                            const std::optional<SaveMetadata>& metadata) {
    OnDiskOperationStarted.Raise();
    played->AddSave();
    bool isSaved = false;
    ForceSaveCurrentSaveGameAuto(slot_id, CompressSaveGame(DAOExcel::getSaveGameData(), *played),
                                 [&](bool saved) { isSaved = saved; });
    if (isSaved)
        Describe(autoPrefix + slot_id, metadata);
    else
        lastProblem = {Files::ProblemNumber(), Files::Problem()};
    OnDiskOperationEnded.Raise();
    return isSaved;
}

void SaveGameDataManager::Describe(const std::string& slot_id, const std::optional<SaveMetadata>& metadata) {
    // Call this first, because it copies the description of the slot's old save if that was kept elsewhere.
    TellReports();
    PlayerPrefsCustom::SetString(Join("metadata_", slot_id, "_date"),
                                 CalendarDate::Now().Format("dd/MM/yyyy HH:mm"));
    PlayerPrefsCustom::DeleteKey(ForgivenKey(slot_id));
    if (metadata) metadata->saveData(slot_id);
    PlayerPrefsCustom::Save();
}

// Gets the text of the save from the caller, so that a game that begins meanwhile can't get into this slot.
// The slot's description changes only after the file was written.
Routine SaveGameDataManager::Save(std::string filename, std::string text, OnGameSaved _callback,
                                  std::optional<SaveMetadata> metadata) {
    OnDiskOperationStarted.Raise();
    played->AddSave();
    const auto isSaved = std::make_shared<std::optional<bool>>();
    const auto problem = std::make_shared<Problem>();
    SaveThread::Add(
        filename,
        [this, problem, filename, text = std::move(text), history = *played] {
            bool isGood = false;
            SaveCurrentSaveGame(filename, CompressSaveGame(text, history),
                                [&](bool saved) { isGood = saved; });
            if (!isGood) *problem = {Files::ProblemNumber(), Files::Problem()};
            return isGood;
        },
        [this, problem, isSaved, filename, metadata = std::move(metadata)](bool saved) {
            *isSaved = saved;
            if (saved)
                Describe(filename, metadata);
            else
                lastProblem = *problem;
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
        if (!text) return;  // a broken save can be deleted, too
        DAOExcel::loadGame(*text);
        if (const auto save = DAOExcel::Savegame->fill().front()) hash = save->Random_hash;
    });
    if (IsNeeded(hash, slot_id)) hash.clear();
    if (isRead)
        StartRoutine(Delete(slot_id, std::move(_callbackDelete)));
    else if (_callbackDelete)
        _callbackDelete(false);
    return hash;
}

// Says if another save may need the pictures kept under this hash. A save that can't be read counts, too.
bool SaveGameDataManager::IsNeeded(std::string_view hash, const std::string& withoutSlot) {
    return !hash.empty() && std::ranges::any_of(GetSlots(), [&](const std::string& slot) {
        bool isNeeded = false;
        if (slot != withoutSlot)
            GetSaveGameData(slot, [&](bool, const std::string& data, const std::string&) {
                const std::optional<std::string> text = UnCompressSaveGame(data);
                isNeeded = !text || text->find(hash) != text->npos;
            });
        return isNeeded;
    });
}

Routine SaveGameDataManager::Delete(std::string slot_id, std::function<void(bool deleted)> _callbackDelete) {
    OnDiskOperationStarted.Raise();
    co_await NextFrame();
    const bool isGone = DeleteSaveGame(slot_id);
    if (isGone) {
        PlayerPrefsCustom::DeleteKey(Join("metadata_", slot_id));
        PlayerPrefsCustom::DeleteKey(Join("metadata_", slot_id, "_date"));
        PlayerPrefsCustom::DeleteKey(ForgivenKey(slot_id));
    }
    co_await NextFrame();
    OnDiskOperationEnded.Raise();
    PlayerPrefsCustom::Save();
    co_await NextFrame();
    if (_callbackDelete) _callbackDelete(isGone);
}

// ---- In each frame, and at the end

void SaveGameDataManager::Update() {
    // Scripted runs wait for the disk, so that they repeat exactly.
    if (World::Get().loadAtOnce) SaveThread::Finish();
    SaveThread::Update();
    TellReports();
}

void SaveGameDataManager::OnQuit() {
    OnDestroy();
}
// Waits until all saves are written, because they use this object.
void SaveGameDataManager::OnDestroy() {
    SaveThread::Finish();
    SaveThread::Update();
}
