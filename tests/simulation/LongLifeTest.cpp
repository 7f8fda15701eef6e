// Some weeks in the real house, with a player who clicks by chance; tests/bench/ has years of it.
//     HOUSE_DAYS=300 HOUSE_SEED=7 build/unit-tests -tc='life by chance*' -sc=Gaming
#include <doctest/doctest.h>

#include "tests/simulation/LifeByChance.h"
#include "tests/simulation/LiveBlocks.h"

TEST_CASE("life by chance: no error, nobody stuck, and quiet days leave nothing behind") {
    for (const ChannelType type :
         {ChannelType::Gaming, ChannelType::Music, ChannelType::Cocina, ChannelType::Moda})
        SUBCASE(std::string(platform::NameOf(type)).c_str()) {
            LifeByChance life(type);
            for (int day = LifeByChance::Wanted("HOUSE_DAYS", 20); day > 0; --day) life.OneDay();
            MESSAGE(life.Orders());

            // Visitors come and go, what leaks stays.
            life.Rest();
            constexpr int half = 8;
            std::array<long, 2 * half> blocks;  // after each day
            for (long& now : blocks) life.QuietDay(), now = LiveBlocks();
            const long before = *std::min_element(blocks.begin(), blocks.begin() + half);
            const long after = *std::min_element(blocks.begin() + half, blocks.end());
            constexpr long blocksADay = 200;  // one in every other frame; each day adds some rows
            CHECK(after - before < half * blocksADay);
        }
}
