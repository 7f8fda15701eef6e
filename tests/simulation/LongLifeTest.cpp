// Plays some weeks in the real house with random clicks; tests/bench/ plays years. With other settings:
//     HOUSE_DAYS=300 HOUSE_SEED=7 build/unit-tests -tc='life by chance*' -sc=Gaming
#include <doctest/doctest.h>

#include "tests/simulation/LifeByChance.h"
#include "tests/simulation/LiveBlocks.h"

TEST_CASE(
    "life by chance: no error, nobody stuck, no shift worked twice, and quiet days leave nothing behind") {
    for (const ChannelType type :
         {ChannelType::Gaming, ChannelType::Music, ChannelType::Cocina, ChannelType::Moda})
        SUBCASE(std::string(platform::NameOf(type)).c_str()) {
            LifeByChance life(type);
            for (int day = LifeByChance::Wanted("HOUSE_DAYS", 20); day > 0; --day) life.OneDay();
            MESSAGE(life.Orders());

            // Compare the lowest counts of both halves: memory for visitors is freed again, leaks stay.
            life.Rest();
            constexpr int half = 8;
            std::array<long, 2 * half> blocks;  // the count after each day
            for (long& now : blocks) life.QuietDay(), now = LiveBlocks();
            const long before = *std::min_element(blocks.begin(), blocks.begin() + half);
            const long after = *std::min_element(blocks.begin() + half, blocks.end());
            constexpr long blocksADay = 200;  // allows for new rows, but not for a leak in every other frame
            CHECK(after - before < half * blocksADay);
        }
}
