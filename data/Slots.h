// Several ids in one column, joined by "_": "12_x_x". A slot that holds no number is empty.
#pragma once
#include <cstdint>
#include <span>
#include <string>
#include <string_view>
#include <vector>

#include "platform/core/Text.h"

namespace DAO {

// Each in its place; an empty slot is -1.
inline std::vector<std::int64_t> ReadEachSlot(std::string_view slots) {
    std::vector<std::int64_t> ids;
    for (const std::string_view slot : platform::Split(slots, '_'))
        ids.push_back(platform::ToWhole(slot).value_or(-1));
    return ids;
}

// Only those that hold an id.
inline std::vector<std::int64_t> ReadSlots(std::string_view slots) {
    std::vector<std::int64_t> ids = ReadEachSlot(slots);
    std::erase(ids, -1);
    return ids;
}

// Exactly so many slots. Where there is no id, or -1, the slot stays empty.
inline std::string WriteSlots(std::span<const std::int64_t> ids, std::size_t count) {
    std::string slots;
    for (std::size_t i = 0; i < count; ++i)
        slots +=
            platform::Join(i ? "_" : "", i < ids.size() && ids[i] != -1 ? platform::ToText(ids[i]) : "x");
    return slots;
}

}  // namespace DAO
