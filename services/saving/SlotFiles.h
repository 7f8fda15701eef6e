// Save slots as files of a folder: one for each. Any thread may call these functions, because they use
// nothing of the running game.
#pragma once
#include <filesystem>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "services/saving/SaveHistory.h"

namespace SlotFiles {

struct Slot {
    std::string name;
    std::filesystem::file_time_type writtenAt;
    SaveHistory history;
    bool GoesOnFrom(const Slot& earlier) const {
        return history.GoesBackTo(earlier.history) && !earlier.history.GoesBackTo(history);
    }
};
struct Kept {
    std::string slot, keptAs, stored;
};
struct Written {
    bool isGood = false;
    std::optional<Kept> kept;  // other progress that was in the slot, and has one of its own now
};

std::vector<Slot> List(const std::filesystem::path& folder);
bool HasAny(const std::filesystem::path& folder);
std::filesystem::path FileOf(const std::filesystem::path& folder, std::string_view slot);
// Replaces only a save that `data` goes back to.
Written Write(const std::filesystem::path& file, std::string_view data);

}  // namespace SlotFiles
