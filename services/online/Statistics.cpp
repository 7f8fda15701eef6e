#include "services/online/Statistics.h"

#include "platform/core/Unbuilt.h"

void Statistics::UpdateStats(std::string_view key, int how) {
    UNBUILT;
}
int Statistics::GetStat(std::string_view key) {
    return UNBUILT;
}
