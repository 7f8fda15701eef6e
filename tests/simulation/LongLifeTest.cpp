// Some weeks in the real house, with a player who clicks by chance; tests/bench/ has years of it.
//     HOUSE_DAYS=300 HOUSE_SEED=7 build/unit-tests -tc='life by chance*' -sc=Gaming
#include <doctest/doctest.h>

#include "tests/simulation/LifeByChance.h"

TEST_CASE("life by chance: no error, nobody stuck, and quiet days leave nothing behind") {
    for (const ChannelType type :
         {ChannelType::Gaming, ChannelType::Music, ChannelType::Cocina, ChannelType::Moda})
        SUBCASE(std::string(platform::NameOf(type)).c_str()) {
            LifeByChance life(type);
            for (int day = LifeByChance::Wanted("HOUSE_DAYS", 20); day > 0; --day) life.OneDay();
            MESSAGE(life.Orders());

            // On some days a visitor brings models, or a post a picture for the cache; a leak grows on all.
            life.Rest();
            std::vector<double> growth;
            for (double before = LifeByChance::MemoryBesideHistory(); growth.size() < 16;) {
                life.QuietDay();
                const double now = LifeByChance::MemoryBesideHistory();
                growth.push_back(now - std::exchange(before, now));
            }
            std::ranges::sort(growth);
            constexpr double megabytesADay = .01;  // 25 bytes a frame
            CHECK(growth[growth.size() / 4] < megabytesADay);
        }
}
