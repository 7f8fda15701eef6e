// Ten years or a century of clicks by chance.
//     HOUSE_DAYS=36500 HOUSE_SEED=7 build/bench -tc='years by chance*' -sc=Gaming
#include <doctest/doctest.h>

#include "tests/bench/ProcessorSeconds.h"
#include "tests/simulation/LifeByChance.h"

static double SecondsOf(const std::function<void()>& work) {
    const double before = ProcessorSeconds();
    work();
    return ProcessorSeconds() - before;
}

// The least of several: others use the machine, too.
static double CostOfQuietDay(LifeByChance& life) {
    life.Rest();
    double least = 1e9;
    for (int day = 0; day < 10; ++day) least = std::min(least, SecondsOf([&] { life.QuietDay(); }));
    return least;
}

TEST_CASE("years by chance make the game neither slower nor bigger") {
    for (const ChannelType type :
         {ChannelType::Gaming, ChannelType::Music, ChannelType::Cocina, ChannelType::Moda})
        SUBCASE(std::string(platform::NameOf(type)).c_str()) {
            LifeByChance life(type);
            double slowestDay = 0, firstCost = 0, settledMemory = 0;
            for (int day = 1, days = LifeByChance::Wanted("HOUSE_DAYS", 3650); day <= days; ++day) {
                slowestDay = std::max(slowestDay, SecondsOf([&] { life.OneDay(); }));
                if (day % 365 != 180) continue;
                const int year = day / 365 + 1;
                const double cost = CostOfQuietDay(life), memory = LifeByChance::MemoryBesideHistory();
                MESSAGE("year ", year, ": a quiet day ", cost * 1000, " ms, ", memory, " MB beside history");
                if (year == 1) firstCost = cost;
                if (year == 10) CHECK(cost <= 1.2 * firstCost);
                if (year == 10) settledMemory = memory;  // all is bought by now, and every screen was seen
                if (year > 10) CHECK(memory <= 1.05 * settledMemory);
            }
            MESSAGE("the slowest day ", slowestDay, " s; ", life.Orders());
            CHECK(slowestDay < 1);
        }
}
