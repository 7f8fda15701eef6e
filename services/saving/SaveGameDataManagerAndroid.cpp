#include "services/saving/SaveGameDataManagerAndroid.h"

#include <algorithm>

#include "data/SaveGameDataManagerHelper.h"
#include "platform/core/Files.h"
#include "platform/core/Log.h"
#include "services/saving/SaveGameDataManager.h"
#include "services/saving/SaveHistory.h"
#include "services/saving/SaveThread.h"
#include "services/settings/PlayerPrefsCustom.h"

using namespace platform;

namespace {

bool IsNewerFile(const Path& one, const Path& other) {
    std::error_code error;
    const auto time = std::filesystem::last_write_time(one, error);
    if (error) return false;
    const auto otherTime = std::filesystem::last_write_time(other, error);
    return error || time > otherTime;
}

// Says if the save can be unpacked. A copy that is still being transferred must not hide the local save.
bool IsWhole(std::string_view stored) {
    return !SaveGameDataManager::UnCompressSaveGame(stored).value_or("").empty();
}

// Says if the copy in the cloud should be loaded instead of the local file. The times of the files count only
// if neither save goes on from the other, because the clocks of two machines can differ.
bool IsFurther(const Path& cloud, const std::string& copy, const Path& file) {
    const std::optional<std::string> local = Files::Read(file);
    if (!local || !IsWhole(*local)) return true;
    const SaveHistory here = SaveHistory::Of(*local), there = SaveHistory::Of(copy);
    if (here.GoesBackTo(there)) return false;
    return there.GoesBackTo(here) || IsNewerFile(cloud, file);
}

}  // namespace

void SaveGameDataManagerAndroid::Init(OnInitComplete _callback) {
    SaveThread::Finish();
    cloud_ = PlayerPrefsCustom::GetString("CLOUD_FOLDER");
    SaveGameDataManagerPC::Init(std::move(_callback));
}

platform::Path SaveGameDataManagerAndroid::CloudFile(const std::string& filename) const {
    return cloud_.empty() ? platform::Path() : platform::Path(cloud_ / getFullFilename(filename).filename());
}

bool SaveGameDataManagerAndroid::ExistsAnySaveGame() {
    return SaveGameDataManagerPC::ExistsAnySaveGame() || !GetAllSaveGameFiles().empty();
}

std::vector<std::string> SaveGameDataManagerAndroid::GetAllSaveGameFiles() {
    std::vector<std::string> names = SaveGameDataManagerPC::GetAllSaveGameFiles();
    if (cloud_.empty()) return names;
    for (const std::string& name : SlotsIn(cloud_))
        if (std::ranges::find(names, name) == names.end()) names.push_back(name);
    return names;
}

void SaveGameDataManagerAndroid::GetSaveGameData(const std::string& filename, OnGameLoaded _load_callback) {
    const platform::Path cloud = CloudFile(filename);
    if (!cloud.empty() && Files::Exists(cloud))
        if (const std::optional<std::string> data = Files::Read(cloud);
            data && IsFurther(cloud, *data, getFullFilename(filename)) && IsWhole(*data)) {
            lastSlotPathLoaded = SaveGameDataManagerHelper::currentSaveGamePath = cloud.string();
            if (_load_callback) _load_callback(true, *data, filename);
            return;
        }
    SaveGameDataManagerPC::GetSaveGameData(filename, std::move(_load_callback));
}

bool SaveGameDataManagerAndroid::DeleteSaveGame(const std::string& filename) {
    const platform::Path cloud = CloudFile(filename);
    if (!cloud.empty() && Files::Exists(cloud) && !Files::Remove(cloud)) {
        LogWarning(Files::Problem());
        return false;
    }
    return SaveGameDataManagerPC::DeleteSaveGame(filename);
}

void SaveGameDataManagerAndroid::SaveCurrentSaveGame(const std::string& filename, std::string data,
                                                     OnGameSaved _save_callback) {
    const platform::Path cloud = CloudFile(filename);
    if (!cloud.empty()) {
        std::string problem;
        // Don't make the folder if it is missing, because it may be on a disk that isn't connected now.
        if (!Files::Exists(cloud_))
            problem = Join("There is no folder ", cloud_.string());
        else if (!WriteSlot(cloud, data))
            problem = Files::Problem();
        if (!problem.empty()) LogWarning(problem);
        Report([&](Reports& all) { all.cloudProblem = problem; });
    }
    // Write the local file last, so that it is newer than its copy in the cloud.
    SaveGameDataManagerPC::SaveCurrentSaveGame(filename, std::move(data), std::move(_save_callback));
}
