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

            // Each day adds some rows, and on some a visitor comes; a leak grows on all of them.
            life.Rest();
            std::vector<long> growth;
            for (long before = LiveBlocks(); growth.size() < 15;) {
                life.QuietDay();
                growth.push_back(LiveBlocks() - std::exchange(before, LiveBlocks()));
            }
            std::ranges::sort(growth);
            constexpr long blocksADay = 200;  // one in every other frame
            CHECK(growth[growth.size() / 2] < blocksADay);
        }
}
