// Counts that the save keeps, and the achievements they earn.
#pragma once
#include "platform/core/Enum.h"

ENUM(Statistic, int, NumBreads, NumVideos)  // saves know them by these names

struct Statistics {
    static void UpdateStats(Statistic what, int how);
};
