// Named whole numbers that a save remembers: how many breads, which licence, how an event ended.
#pragma once
#include <cstdint>
#include <string_view>

namespace DAO {

bool HasSavedNumber(std::string_view name);
std::int64_t SavedNumber(std::string_view name, std::int64_t otherwise = 0);
void SaveNumber(std::string_view name, std::int64_t value);
std::int64_t AddToSavedNumber(std::string_view name, std::int64_t amount);  // the new value

}  // namespace DAO
