#include "services/saving/SaveGameDataManagerPC.h"

#include <algorithm>
#include <utility>

#include "data/SaveGameDataManagerHelper.h"
#include "platform/core/Files.h"
#include "platform/core/Log.h"
#include "platform/system/System.h"
#include "services/saving/SaveThread.h"
#include "services/settings/PlayerPrefsCustom.h"

using namespace platform;

std::string SaveGameDataManagerInterface::lastSlotDataLoaded,
    SaveGameDataManagerInterface::lastSlotPathLoaded;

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
    return SlotFiles::FileOf(getSavegamesPath(), filename);
}

// ---- Listing, loading and deleting

void SaveGameDataManagerPC::Init(OnInitComplete _callback) {
    Files::RemoveDrafts(getSavegamesPath());
    initialized = true;
    if (_callback) _callback();
}

bool SaveGameDataManagerPC::ExistsAnySaveGame() {
    return SlotFiles::HasAny(getSavegamesPath());
}

std::vector<std::string> SaveGameDataManagerPC::GetAllSaveGameFiles() {
    SaveThread::Finish();
    return NewestFirst(SlotFiles::List(getSavegamesPath()));
}

std::vector<std::string> SaveGameDataManagerPC::NewestFirst(std::vector<SlotFiles::Slot> slots) {
    using SlotFiles::Slot;
    std::ranges::stable_sort(slots, std::greater(), &Slot::writtenAt);
    // Put each save behind those that go on from it, because a restored backup may have newer times. A save
    // whose debts were forgiven isn't moved back, because the player can go on from it after losing the game.
    for (auto slot = slots.begin(); slot != slots.end();) {
        const auto later =
            std::find_if(slot, slots.end(), [&](const Slot& one) { return one.GoesOnFrom(*slot); });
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

void SaveGameDataManagerPC::ReportKept(Kept here, Kept inCloud) {
    Report([&](Reports& all) {
        for (Kept& kept : {std::ref(here), std::ref(inCloud)}) {
            if (!kept || std::ranges::count(all.kept, kept->keptAs, &SlotFiles::Kept::keptAs) > 0) continue;
            LogInfo("The slot ", kept->slot, " held other progress. It is kept as ", kept->keptAs);
            all.kept.push_back(std::move(*kept));
        }
    });
}

SaveGameDataManagerPC::Reports SaveGameDataManagerPC::TakeReports() {
    const std::lock_guard lock(reportsMutex_);
    return std::exchange(reports_, {});
}

void SaveGameDataManagerPC::SaveCurrentSaveGame(const std::string& filename, std::string data,
                                                OnGameSaved _save_callback) {
    ReportKept(WriteHere(filename, data, _save_callback), {});
}

SaveGameDataManagerPC::Kept SaveGameDataManagerPC::WriteHere(const std::string& filename,
                                                             std::string_view data,
                                                             const OnGameSaved& _save_callback) {
    SlotFiles::Written written = SlotFiles::Write(getFullFilename(filename), data);
    if (!written.isGood) LogWarning(Files::Problem());
    if (_save_callback) _save_callback(written.isGood);
    return std::move(written.kept);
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
