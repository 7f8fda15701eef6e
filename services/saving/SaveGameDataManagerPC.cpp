#include "services/saving/SaveGameDataManagerPC.h"

#include <algorithm>
#include <chrono>

#include "data/SaveGameDataManagerHelper.h"
#include "platform/core/Files.h"
#include "platform/core/Log.h"
#include "platform/system/System.h"
#include "services/saving/SaveThread.h"

using namespace platform;

std::string SaveGameDataManagerInterface::lastSlotDataLoaded,
    SaveGameDataManagerInterface::lastSlotPathLoaded;

namespace {

std::filesystem::file_time_type WrittenAt(const platform::Path& file) {
    std::error_code error;  // another game may have deleted it just now
    return std::filesystem::last_write_time(file, error);
}

// What a game left that ended while it wrote. Another one may be writing right now, so only old ones go.
void RemoveDrafts(const Path& folder) {
    const auto longAgo = std::filesystem::file_time_type::clock::now() - std::chrono::hours(1);
    for (const platform::Path& file : Files::List(folder))
        if (file.stem().extension() == SaveGameDataManagerInterface::DBDefaultExtension &&
            WrittenAt(file) < longAgo)
            Files::Remove(file);
}

}  // namespace

// ---- Where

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

// ---- Slots

void SaveGameDataManagerPC::Init(OnInitComplete _callback) {
    RemoveDrafts(getSavegamesPath());
    initialized = true;
    if (_callback) _callback();
}

bool SaveGameDataManagerPC::ExistsAnySaveGame() {
    return !Files::List(getSavegamesPath(), DBDefaultExtension).empty();
}

std::vector<std::string> SaveGameDataManagerPC::GetAllSaveGameFiles() {
    SaveThread::Finish();
    std::vector<std::pair<std::filesystem::file_time_type, std::string>> files;
    for (const platform::Path& file : Files::List(getSavegamesPath(), DBDefaultExtension))
        files.emplace_back(WrittenAt(file), file.stem().string());
    std::stable_sort(files.begin(), files.end(),
                     [](const auto& a, const auto& b) { return a.first > b.first; });
    std::vector<std::string> names;
    for (auto& [time, name] : files) names.push_back(std::move(name));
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
    GetSaveGameData(HasAutoSave(filename) ? autoPrefix + filename : filename, std::move(_load_callback));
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

void SaveGameDataManagerPC::SaveCurrentSaveGame(const std::string& filename, std::string data,
                                                OnGameSaved _save_callback) {
    const bool isSaved = Files::Write(getFullFilename(filename), data);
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
