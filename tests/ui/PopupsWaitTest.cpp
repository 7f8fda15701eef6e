// What keeps popups waiting, in a house where somebody lives.
#include <doctest/doctest.h>

#include "tests/simulation/LivingHouse.h"
#include "tests/simulation/video/Videos.h"
#include "ui/framework/UIController.h"

TEST_CASE("news wait for a video that is being cut; a contest that has to begin doesn't") {
    LivingHouse house(ChannelType::Gaming);
    UIController& screens = *UIController::instance;
    Videos::Edited(Videos::OfNewestGame(VideoType::Gameplay));
    const auto tell = [&](bool isForContest) {
        screens.ShowGenericPopupHomo("The cook-off", "It begins.", {}, {}, -1, isForContest);
        house.LiveSeconds(1);
        return screens.IsTherePopupVisible();
    };
    CHECK_FALSE(tell(false));
    CHECK(tell(true));
}
