// A lost game leads back to its last save, or to the menu.
#include <doctest/doctest.h>

#include "data/DAOExcel.h"
#include "data/tables/Savegame.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Button.h"
#include "services/saving/GameSaver.h"
#include "services/saving/SaveThread.h"
#include "tests/simulation/LivingHouse.h"
#include "ui/framework/UIController.h"
#include "ui/framework/UILoading.h"
#include "ui/popups/UIGenericPopupRival.h"

using namespace platform;

TEST_SUITE_BEGIN("screens");

TEST_CASE("after a lost game one plays on from the last save, unless two months were unpaid in it") {
    for (const auto& [unpaid, scene] : {std::pair(1, "habitacio_tavo_house0"), std::pair(2, "main")}) {
        CAPTURE(unpaid);
        LivingHouse house(ChannelType::Gaming);
        house.engine().savegameData->Unpayed = unpaid;
        GameSaver::SaveGameAuto({});
        house.LiveSeconds(.2f);
        SaveThread::Finish();

        UIController& screens = *UIController::instance;
        screens.ShowGameOver_Money();
        house.LiveSeconds(1);
        screens.popRival->buttonClose->Click();
        REQUIRE(house.LiveUntil([] { return UILoading::instance().IsShowing(); }, 5));
        REQUIRE(house.LiveUntil([] { return !UILoading::instance().IsShowing(); }, 60));
        CHECK(World::Get().GetSceneName() == scene);
        CHECK_FALSE(screens.uiGameOver->IsActive());
        if (!Game::instance) continue;
        CHECK(house.engine().savegameData->Unpayed == 0);
        CHECK_FALSE(house.engine().game_paused);
    }
}

TEST_CASE("who opens a lost game is told so, and nothing goes on meanwhile") {
    LivingHouse house(ChannelType::Gaming);
    house.engine().savegameData->Unpayed = 2;
    house.GoOnFrom(house.Save());
    const UIController& screens = *UIController::instance;
    CHECK(screens.popRival->isVisible);
    CHECK(screens.uiGameOver->IsActive());
    CHECK(house.engine().game_paused);
    const float now = house.engine().current_day;
    house.LiveSeconds(2);
    CHECK(house.engine().current_day == now);
}  // and who closes the program there has no trouble

TEST_SUITE_END();
