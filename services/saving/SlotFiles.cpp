#include "services/saving/SlotFiles.h"

#include <algorithm>
#include <fstream>

#include "platform/core/Files.h"
#include "platform/core/FolderLock.h"
#include "platform/core/Text.h"
#include "services/saving/SaveGameDataManagerInterface.h"

using namespace platform;

namespace {

constexpr std::string_view extension = SaveGameDataManagerInterface::DBDefaultExtension;

std::filesystem::file_time_type WrittenAt(const platform::Path& file) {
    std::error_code error;  // another game may have deleted it just now
    return std::filesystem::last_write_time(file, error);
}

// Reads only the first 20 kilobytes, because the history stands at the beginning of the file.
SaveHistory HistoryIn(const platform::Path& file) {
    std::string head(20 << 10, '\0');
    std::ifstream stored(file, std::ios::binary);
    stored.read(head.data(), std::streamsize(head.size()));
    head.resize(std::size_t(stored.gcount()));
    return SaveHistory::Of(head);
}

// Files that begin with a dot are left out, because other programs put such files beside those they copy.
std::vector<platform::Path> FilesIn(const platform::Path& folder) {
    std::vector<platform::Path> files = Files::List(folder, extension);
    std::erase_if(files, [](const platform::Path& file) { return file.filename().string().front() == '.'; });
    return files;
}

// Moves the save in `file` to a slot of its own if `data` doesn't go back to it. Gives false if it can't.
bool KeepOtherProgress(const platform::Path& file, std::string_view data,
                       std::optional<SlotFiles::Kept>& kept) {
    if (!Files::Exists(file)) return true;
    std::string there = Files::Read(file).value_or("?");
    const SaveHistory other = SaveHistory::Of(there);
    if (there.empty() || SaveHistory::Of(data).GoesBackTo(other)) return true;

    std::string name = file.stem().string();
    if (name.starts_with(SaveGameDataManagerInterface::autoPrefix))
        name.erase(0, SaveGameDataManagerInterface::autoPrefix.size());
    const auto place = [&](const std::string& which) {
        return file.parent_path() / Join(name, "_", which, extension);
    };
    // A slot is free if it has no file, or an older save of the same progress.
    const auto isFree = [&](const platform::Path& slot) {
        if (!Files::Exists(slot)) return true;
        const std::optional<std::string> older = Files::Read(slot);
        return older && other.GoesBackTo(SaveHistory::Of(*older));
    };
    platform::Path own = place(other.Sitting());
    for (int number = 2; !isFree(own); ++number) own = place(Join(other.Sitting(), "_", number));
    if (!Files::Rename(file, own)) return false;
    kept = {file.stem().string(), own.stem().string(), std::move(there)};
    return true;
}

}  // namespace

std::vector<SlotFiles::Slot> SlotFiles::List(const platform::Path& folder) {
    std::vector<Slot> slots;
    for (const platform::Path& file : FilesIn(folder))
        slots.push_back({file.stem().string(), WrittenAt(file), HistoryIn(file)});
    return slots;
}

bool SlotFiles::HasAny(const platform::Path& folder) {
    return !FilesIn(folder).empty();
}

// Changes only names that lead out of the folder, are hidden or are too long. The player may have renamed the
// file in other ways that the game wouldn't, with a colon for example. Its copy and its automatic save have
// to keep that name, or they would look like other games.
platform::Path SlotFiles::FileOf(const platform::Path& folder, std::string_view slot) {
    constexpr std::size_t longest = 220;  // bytes; the system allows 255 with everything that is added
    const bool isUsable =
        !slot.empty() && slot.front() != '.' && slot.size() <= longest && slot.find('/') == slot.npos;
    std::string name = isUsable ? std::string(slot) : Files::SafeName(slot);
    if (!name.ends_with(".dat")) name += extension;
    return folder / name;
}

SlotFiles::Written SlotFiles::Write(const platform::Path& file, std::string_view data) {
    const FolderLock lock(file.parent_path());
    Written written;
    written.isGood = (file.extension() != extension || KeepOtherProgress(file, data, written.kept)) &&
                     Files::Write(file, data);
    return written;
}
