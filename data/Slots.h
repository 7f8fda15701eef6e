// Several ids in one column, joined by "_": "12_x_x". A slot that holds no number is empty.
#pragma once
#include <cstdint>
#include <string_view>
#include <vector>

#include "platform/core/Text.h"

namespace DAO {

inline std::vector<std::int64_t> ReadSlots(std::string_view slots) {
    std::vector<std::int64_t> ids;
    for (const std::string_view slot : platform::Split(slots, '_'))
        if (const auto id = platform::ToWhole(slot)) ids.push_back(*id);
    return ids;
}

}  // namespace DAO
