#include <doctest/doctest.h>

#include <set>

#include "platform/sound/SoundOutput.h"
#include "services/sound/SoundManager.h"
#include "tests/simulation/LivingHouse.h"

using namespace platform;

TEST_CASE("a house plays all its music in turns, that of the evening while the lamps are on") {
    SoundOutput::Open(true);
    {
        LivingHouse life(ChannelType::Gaming, 5, {"house=1"});
        std::set<std::string> heard;
        for (float seconds = 0; seconds < 900; seconds += LivingHouse::step) {
            life.Frame();
            SoundOutput::Update(LivingHouse::step);
            heard.insert(SoundManager::currentMusic);
        }
        CHECK(heard == std::set<std::string>{"cereal_for_dinner", "fishbone_stairs", "harbor_fog", "line_4"});
    }
    SoundOutput::Close();
}
