// Counts that the save keeps, and the achievements they earn. SavedNumber reads one.
#pragma once
#include <string_view>

struct Statistics {
    static void UpdateStats(std::string_view key, int how);
};
