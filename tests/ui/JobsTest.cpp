#include <doctest/doctest.h>

#include <set>

#include "tests/simulation/LivingHouse.h"
#include "ui/info/home/UIWork.h"

TEST_CASE("tomorrow's jobs are others than today's") {
    LivingHouse house(ChannelType::Gaming);
    for (int day = 0; day < 10; ++day) {
        const auto today = UIWork::GetJobsOfDay(day), tomorrow = UIWork::GetJobsOfDay(day + 1);
        std::set<const DAO::Jobs_data*> both(today.begin(), today.end());
        both.insert(tomorrow.begin(), tomorrow.end());
        CHECK(today.size() == 3);
        CHECK(both.size() == 6);
    }
}
