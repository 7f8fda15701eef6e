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

// Says if the save can be unpacked. A copy that is still being transferred must not hide the local save.
bool IsWhole(std::string_view stored) {
    return !SaveGameDataManager::UnCompressSaveGame(stored).value_or("").empty();
}

// Says if the copy in the cloud should be loaded instead of the local file. The times of the files count only
// if neither save goes on from the other, because the clocks of two machines can differ.
bool IsFurther(const CloudFolder::Copy& copy, const Path& file) {
    const std::optional<std::string> local = Files::Read(file);
    if (!local || !IsWhole(*local)) return true;
    const SaveHistory here = SaveHistory::Of(*local), there = SaveHistory::Of(copy.data);
    if (here.GoesBackTo(there)) return false;
    std::error_code error;
    return there.GoesBackTo(here) || copy.writtenAt > std::filesystem::last_write_time(file, error);
}

}  // namespace

void SaveGameDataManagerAndroid::Init(OnInitComplete _callback) {
    SaveThread::Finish();
    cloud_ = CloudFolder(PlayerPrefsCustom::GetString("CLOUD_FOLDER"));
    SaveGameDataManagerPC::Init(std::move(_callback));
}

bool SaveGameDataManagerAndroid::ExistsAnySaveGame() {
    return SaveGameDataManagerPC::ExistsAnySaveGame() || !GetAllSaveGameFiles().empty();
}

std::vector<std::string> SaveGameDataManagerAndroid::GetAllSaveGameFiles() {
    if (!cloud_.IsInUse()) return SaveGameDataManagerPC::GetAllSaveGameFiles();
    SaveThread::Finish();
    std::vector<SlotFiles::Slot> local = SlotFiles::List(getSavegamesPath()), copies = cloud_.List();
    for (SlotFiles::Slot& slot : local) {  // a copy that goes on from its slot is loaded instead of it
        const auto copy = std::ranges::find(copies, slot.name, &SlotFiles::Slot::name);
        if (copy != copies.end() && copy->GoesOnFrom(slot)) slot = *copy;
    }
    std::vector<std::string> names = NewestFirst(std::move(local));
    for (const std::string& name : NewestFirst(std::move(copies)))
        if (std::ranges::find(names, name) == names.end()) names.push_back(name);
    return names;
}

void SaveGameDataManagerAndroid::GetSaveGameData(const std::string& filename, OnGameLoaded _load_callback) {
    if (cloud_.IsInUse())
        if (const std::optional<CloudFolder::Copy> copy = cloud_.Read(filename);
            copy && IsFurther(*copy, getFullFilename(filename)) && IsWhole(copy->data)) {
            lastSlotPathLoaded = SaveGameDataManagerHelper::currentSaveGamePath = copy->file.string();
            if (_load_callback) _load_callback(true, copy->data, filename);
            return;
        }
    SaveGameDataManagerPC::GetSaveGameData(filename, std::move(_load_callback));
}

bool SaveGameDataManagerAndroid::DeleteSaveGame(const std::string& filename) {
    if (const std::string problem = cloud_.IsInUse() ? cloud_.Delete(filename) : ""; !problem.empty()) {
        LogWarning(problem);
        return false;
    }
    return SaveGameDataManagerPC::DeleteSaveGame(filename);
}

void SaveGameDataManagerAndroid::SaveCurrentSaveGame(const std::string& filename, std::string data,
                                                     OnGameSaved _save_callback) {
    Kept here = WriteHere(filename, data, _save_callback), inCloud;
    if (cloud_.IsInUse()) {
        const std::string problem = cloud_.Write(filename, std::move(data), inCloud);
        if (!problem.empty()) LogWarning(problem);
        Report([&](Reports& all) { all.cloudProblem = problem; });
    }
    ReportKept(std::move(here), std::move(inCloud));
}
