#include "services/online/Statistics.h"

#include "data/tables/Player_dataQueries.h"
#include "services/online/Logros.h"

namespace {

struct Earned {
    Statistic what;
    int count;
    LogroID achievement;
};
constexpr Earned byCount[] = {{Statistic::NumBreads, 10, LogroID::ACH_10_PAN}};

}  // namespace

void Statistics::UpdateStats(Statistic what, int how) {
    const std::int64_t now = DAO::AddToSavedNumber(platform::NameOf(what), how);
    for (const Earned& earned : byCount)
        if (earned.what == what && earned.count == now) Logros::Unlock(earned.achievement);
}
