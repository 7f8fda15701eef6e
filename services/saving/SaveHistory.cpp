#include "services/saving/SaveHistory.h"

#include <algorithm>
#include <cstdint>
#include <random>

#include "platform/core/Text.h"
#include "platform/system/Coding.h"

using namespace platform;

namespace {

constexpr std::size_t idLength = 8, longest = 1000;

// Uses random_device, because the game's own random numbers repeat with the same seed.
std::string DrawId() {
    std::random_device device;
    return Md5(Join(std::int64_t(device()), " ", std::int64_t(device()))).substr(0, idLength);
}

}  // namespace

SaveHistory SaveHistory::Of(std::string_view stored) {
    SaveHistory history;
    const std::string remark = GzipRemark(FromBase64(stored).value_or(""));
    for (const std::string_view one : Split(remark, ' ')) {
        const std::vector<std::string_view> parts = Split(one, ':');
        if (parts.size() == 2)
            history.sittings_.push_back({std::string(parts[0]), int(ToWhole(parts[1]).value_or(0))});
    }
    // Saves of older versions have no history, so make an id from their content.
    if (history.sittings_.empty()) history.sittings_.push_back({Md5(stored).substr(0, idLength)});
    return history;
}

void SaveHistory::AddSave() {
    if (!std::exchange(isOpen_, true)) sittings_.push_back({DrawId()});
    ++sittings_.back().saves;
    if (sittings_.size() > longest) sittings_.erase(sittings_.begin());
}

bool SaveHistory::GoesBackTo(const SaveHistory& other) const {
    const Played& last = other.sittings_.back();
    const auto known = std::ranges::find(sittings_, last.id, &Played::id);
    return known != sittings_.end() && known->saves >= last.saves;
}

std::string SaveHistory::ToString() const {
    std::string text;
    for (const Played& one : sittings_) text += Join(text.empty() ? "" : " ", one.id, ":", one.saves);
    return text;
}
