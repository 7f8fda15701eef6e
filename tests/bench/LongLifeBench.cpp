// Ten years or more of random clicks must make the game neither slower nor bigger.
//     HOUSE_DAYS=36500 HOUSE_SEED=7 build/bench -tc='years by chance*' -sc=Gaming
#include <doctest/doctest.h>

#include "platform/render/Screen.h"
#include "tests/bench/ProcessorSeconds.h"
#include "tests/simulation/LifeByChance.h"

static double SecondsOf(const std::function<void()>& work) {
    const double before = ProcessorSeconds();
    work();
    return ProcessorSeconds() - before;
}

// Takes the least of ten days, because other programs use the machine, too.
static double CostOfQuietDay(LifeByChance& life) {
    life.Rest();
    double least = 1e9;
    for (int day = 0; day < 10; ++day) least = std::min(least, SecondsOf([&] { life.QuietDay(); }));
    return least;
}

// Measures an early and a late day in turns, because the speed of the machine changes.
static std::pair<double, double> CostsOfQuietDays(LifeByChance& life, const std::string& early,
                                                  const std::string& late) {
    double earlyCost = 1e9, lateCost = 1e9;
    for (int round = 0; round < 5; ++round) {
        life.GoOnFrom(early);
        earlyCost = std::min(earlyCost, CostOfQuietDay(life));
        life.GoOnFrom(late);
        lateCost = std::min(lateCost, CostOfQuietDay(life));
    }
    return {earlyCost, lateCost};
}

TEST_CASE("years by chance make the game neither slower nor bigger") {
    // Frames aren't drawn here, and only a drawn frame frees the pictures that the game no longer needs.
    platform::Screen::Close();
    for (const ChannelType type :
         {ChannelType::Gaming, ChannelType::Music, ChannelType::Cocina, ChannelType::Moda})
        SUBCASE(std::string(platform::NameOf(type)).c_str()) {
            LifeByChance life(type);
            double slowestDay = 0, settledMemory = 0;
            std::string firstYear;
            for (int day = 1, days = LifeByChance::Wanted("HOUSE_DAYS", 3650); day <= days; ++day) {
                slowestDay = std::max(slowestDay, SecondsOf([&] { life.OneDay(); }));
                if (day % 365 != 180) continue;
                const int year = day / 365 + 1;
                const double memory = LifeByChance::MemoryBesideHistory();
                MESSAGE("year ", year, ": ", memory, " MB beside history");
                if (year == 1) firstYear = life.Save();
                if (year == 10) {
                    const auto [early, late] = CostsOfQuietDays(life, firstYear, life.Save());
                    MESSAGE("a quiet day takes ", early * 1000, " ms in year 1, ", late * 1000,
                            " ms in year 10");
                    CHECK(late <= 1.2 * early);
                    // Memory may grow only while the player still buys things and opens new screens.
                    settledMemory = memory;
                }
                if (year > 10) CHECK(memory <= 1.05 * settledMemory);
            }
            MESSAGE("the slowest day ", slowestDay, " s; ", life.Orders());
            CHECK(slowestDay < 1);
        }
}
