#include <doctest/doctest.h>

#include <set>

#include "tests/simulation/LivingHouse.h"
#include "ui/info/home/UIWork.h"

TEST_CASE("each day has three jobs of its own, drawn from all that are open") {
    LivingHouse house(ChannelType::Gaming);
    std::set<const DAO::Jobs_data*> offered;
    std::set<std::set<const DAO::Jobs_data*>> draws;
    for (int day = 0; day < 50; ++day) {
        const auto jobs = UIWork::GetJobsOfDay(day);
        CHECK(jobs == UIWork::GetJobsOfDay(day));
        const std::set<const DAO::Jobs_data*> draw(jobs.begin(), jobs.end());
        CHECK(draw.size() == 3);
        offered.insert(draw.begin(), draw.end());
        draws.insert(draw);
    }
    CHECK(offered.size() > 6);
    CHECK(draws.size() > offered.size());  // the same jobs come in different combinations
}
