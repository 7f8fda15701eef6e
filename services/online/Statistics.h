// Counters kept in the save: how many videos, how much bread.
#pragma once
#include <string_view>

struct Statistics {
    static void UpdateStats(std::string_view key, int how);
    static int GetStat(std::string_view key);
};
