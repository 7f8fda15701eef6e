#include "services/saving/SaveGameDataManagerPC.h"

#include <algorithm>
#include <fstream>
#include <utility>

#include "data/SaveGameDataManagerHelper.h"
#include "platform/core/Files.h"
#include "platform/core/FolderLock.h"
#include "platform/core/Log.h"
#include "platform/system/System.h"
#include "services/saving/SaveHistory.h"
#include "services/saving/SaveThread.h"
#include "services/settings/PlayerPrefsCustom.h"

using namespace platform;

std::string SaveGameDataManagerInterface::lastSlotDataLoaded,
    SaveGameDataManagerInterface::lastSlotPathLoaded;

namespace {

std::filesystem::file_time_type WrittenAt(const platform::Path& file) {
    std::error_code error;  // another game may have deleted it just now
    return std::filesystem::last_write_time(file, error);
}

struct Slot {
    std::string name;
    std::filesystem::file_time_type writtenAt;
    SaveHistory history;
};

// Reads only the first 20 kilobytes, because the history stands at the beginning of the file.
SaveHistory HistoryIn(const platform::Path& file) {
    std::string head(20 << 10, '\0');
    std::ifstream stored(file, std::ios::binary);
    stored.read(head.data(), std::streamsize(head.size()));
    head.resize(std::size_t(stored.gcount()));
    return SaveHistory::Of(head);
}

bool GoesOnFrom(const Slot& later, const Slot& earlier) {
    return later.history.GoesBackTo(earlier.history) && !earlier.history.GoesBackTo(later.history);
}

}  // namespace

// ---- Folders and names of files

std::string SaveGameDataManagerPC::getValidFilename(std::string_view name) {
    return Files::SafeName(name);
}

platform::Path SaveGameDataManagerPC::getPersistentDataPath() {
    const platform::Path folder =
        Files::Data() / getValidFilename(System::CompanyName()) / getValidFilename(System::ProductName());
    if (!Files::MakeFolder(folder)) LogWarning(Files::Problem());
    return folder;
}

platform::Path SaveGameDataManagerPC::getSavegamesPath() {
    const platform::Path folder = getPersistentDataPath() / "Saves";
    if (!Files::MakeFolder(folder)) LogWarning(Files::Problem());
    return folder;
}

platform::Path SaveGameDataManagerPC::getFullFilename(std::string_view filename) {
    std::string name = getValidFilename(filename);
    if (!name.ends_with(".dat")) name += DBDefaultExtension;
    return getSavegamesPath() / name;
}

// ---- Listing, loading and deleting

void SaveGameDataManagerPC::Init(OnInitComplete _callback) {
    Files::RemoveDrafts(getSavegamesPath());
    initialized = true;
    if (_callback) _callback();
}

bool SaveGameDataManagerPC::ExistsAnySaveGame() {
    return !Files::List(getSavegamesPath(), DBDefaultExtension).empty();
}

std::vector<std::string> SaveGameDataManagerPC::GetAllSaveGameFiles() {
    SaveThread::Finish();
    return SlotsIn(getSavegamesPath());
}

std::vector<std::string> SaveGameDataManagerPC::SlotsIn(const platform::Path& folder) {
    std::vector<Slot> slots;
    for (const platform::Path& file : Files::List(folder, DBDefaultExtension))
        slots.push_back({file.stem().string(), WrittenAt(file), HistoryIn(file)});
    std::ranges::stable_sort(slots, std::greater(), &Slot::writtenAt);
    // Put each save behind those that go on from it, because a restored backup may have newer times. A save
    // whose debts were forgiven isn't moved back, because the player can go on from it after losing the game.
    for (auto slot = slots.begin(); slot != slots.end();) {
        const auto later =
            std::find_if(slot, slots.end(), [&](const Slot& one) { return GoesOnFrom(one, *slot); });
        if (later == slots.end() || IsDebtForgiven(slot->name))
            ++slot;
        else
            std::rotate(slot, later, later + 1);
    }
    std::vector<std::string> names;
    for (Slot& slot : slots) names.push_back(std::move(slot.name));
    return names;
}

void SaveGameDataManagerPC::GetSaveGameData(const std::string& filename, OnGameLoaded _load_callback) {
    SaveThread::Finish();
    const platform::Path path = getFullFilename(filename);
    const std::optional<std::string> data = Files::Read(path);
    if (data)
        lastSlotPathLoaded = SaveGameDataManagerHelper::currentSaveGamePath = path.string();
    else
        LogWarning("There is nothing to load in the slot ", filename, ": ", Files::Problem());
    if (_load_callback) _load_callback(data.has_value(), data.value_or(""), filename);
}

void SaveGameDataManagerPC::GetLastSaveGameData(OnGameLoaded _load_callback) {
    const std::vector<std::string> all = GetAllSaveGameFiles();
    if (!all.empty())
        GetSaveGameData(all.front(), std::move(_load_callback));
    else if (_load_callback)
        _load_callback(false, "", "");
}

void SaveGameDataManagerPC::GetMostRecentSaveData(const std::string& filename, OnGameLoaded _load_callback) {
    GetSaveGameData(MostRecentOf(filename), std::move(_load_callback));
}

std::string SaveGameDataManagerPC::MostRecentOf(const std::string& filename) {
    return HasAutoSave(filename) ? autoPrefix + filename : filename;
}

void SaveGameDataManagerPC::PutFirst(const std::string& filename) {
    const std::string slot = MostRecentOf(filename);
    const platform::Path file = getFullFilename(slot);
    if (!Files::Exists(file)) return;
    PlayerPrefsCustom::SetBool(ForgivenKey(slot), true);
    PlayerPrefsCustom::Save();
    std::error_code error;
    std::filesystem::last_write_time(file, std::filesystem::file_time_type::clock::now(), error);
    if (error) LogWarning(file.string(), " stays behind newer saves: ", error.message());
}

std::string SaveGameDataManagerPC::ForgivenKey(std::string_view slot) {
    return platform::Join("metadata_", slot, "_forgiven");
}
bool SaveGameDataManagerPC::IsDebtForgiven(std::string_view slot) {
    return PlayerPrefsCustom::GetBool(ForgivenKey(slot));
}

bool SaveGameDataManagerPC::DeleteSaveGame(const std::string& filename) {
    SaveThread::Finish();
    const platform::Path path = getFullFilename(filename);
    if (!Files::Exists(path)) return true;
    const bool isGone = Files::Remove(path);
    if (isGone)
        LogInfo("Delete local save. Filename ", filename, " path ", path.string());
    else
        LogWarning(Files::Problem());
    return isGone;
}

// ---- Writing

bool SaveGameDataManagerPC::WriteSlot(const platform::Path& file, std::string_view data) {
    const FolderLock lock(getSavegamesPath());
    return (file.extension() != DBDefaultExtension || KeepOtherProgress(file, data)) &&
           Files::Write(file, data);
}

bool SaveGameDataManagerPC::KeepOtherProgress(const platform::Path& file, std::string_view data) {
    if (!Files::Exists(file)) return true;
    std::string there = Files::Read(file).value_or("?");
    const SaveHistory other = SaveHistory::Of(there);
    if (there.empty() || SaveHistory::Of(data).GoesBackTo(other)) return true;

    std::string name = file.stem().string();
    if (name.starts_with(autoPrefix)) name.erase(0, autoPrefix.size());
    const auto place = [&](const std::string& which) {
        return file.parent_path() / Join(name, "_", which, DBDefaultExtension);
    };
    // A slot is free if it has no file, or an older save of the same progress.
    const auto isFree = [&](const platform::Path& slot) {
        if (!Files::Exists(slot)) return true;
        const std::optional<std::string> older = Files::Read(slot);
        return older && other.GoesBackTo(SaveHistory::Of(*older));
    };
    platform::Path kept = place(other.Sitting());
    for (int number = 2; !isFree(kept); ++number) kept = place(Join(other.Sitting(), "_", number));
    if (!Files::Rename(file, kept)) return false;
    LogInfo(file.string(), " holds other progress. It is kept as ", kept.string());
    Report([&](Reports& all) {  // only once, even if the cloud had the same save
        if (std::ranges::count(all.kept, kept.stem().string(), &Reports::Kept::keptAs) == 0)
            all.kept.push_back({file.stem().string(), kept.stem().string(), std::move(there)});
    });
    return true;
}

SaveGameDataManagerPC::Reports SaveGameDataManagerPC::TakeReports() {
    const std::lock_guard lock(reportsMutex_);
    return std::exchange(reports_, {});
}

void SaveGameDataManagerPC::SaveCurrentSaveGame(const std::string& filename, std::string data,
                                                OnGameSaved _save_callback) {
    const bool isSaved = WriteSlot(getFullFilename(filename), data);
    if (!isSaved) LogWarning(Files::Problem());
    if (_save_callback) _save_callback(isSaved);
}

void SaveGameDataManagerPC::SaveCurrentSaveGameAuto(const std::string& filename, std::string data,
                                                    OnGameSaved _save_callback) {
    SaveCurrentSaveGame(autoPrefix + filename, std::move(data), std::move(_save_callback));
}

void SaveGameDataManagerPC::ForceSaveCurrentSaveGameAuto(const std::string& filename, std::string data,
                                                         OnGameSaved _save_callback) {
    SaveThread::Finish();
    SaveGameDataManagerPC::SaveCurrentSaveGame(autoPrefix + filename, std::move(data),
                                               std::move(_save_callback));
}

bool SaveGameDataManagerPC::HasAutoSave(const std::string& filename) {
    SaveThread::Finish();
    return Files::Exists(getFullFilename(autoPrefix + filename));
}
