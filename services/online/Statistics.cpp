#include "services/online/Statistics.h"

#include "data/tables/Player_dataQueries.h"
#include "services/online/Logros.h"

namespace {

struct Earned {
    std::string_view key;
    int count;
    LogroID achievement;
};
constexpr Earned byCount[] = {{"NumBreads", 10, LogroID::ACH_10_PAN}};

}  // namespace

void Statistics::UpdateStats(std::string_view key, int how) {
    const std::int64_t now = DAO::AddToSavedNumber(key, how);
    for (const Earned& earned : byCount)
        if (earned.key == key && earned.count == now) Logros::Unlock(earned.achievement);
}
