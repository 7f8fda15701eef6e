// Leaving the game from the pause screen to the main menu.
#include <doctest/doctest.h>

#include "data/DAOExcel.h"
#include "data/tables/Network.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "platform/ui/Interface.h"
#include "platform/ui/widgets/Button.h"
#include "services/interface/Ui.h"
#include "services/saving/SaveThread.h"
#include "simulation/channel/NetworkDAO.h"
#include "tests/simulation/LivingHouse.h"
#include "ui/framework/UIController.h"

using namespace platform;

static void Click(std::string_view button) {
    REQUIRE(Interface::Find(button));
    dynamic_cast<Button&>(*Interface::Find(button)).Click();
}

static void AskToLeave(LivingHouse& house) {
    UIController::instance->ShowPause();
    house.LiveSeconds(.2f);
    Click("Exit");
    house.LiveSeconds(.2f);
}

TEST_SUITE_BEGIN("screens");

TEST_CASE("a screen that comes while one leaves the game isn't there in the next one") {
    LivingHouse house(ChannelType::Gaming);
    AskToLeave(house);
    Click("JustLeave");
    Ui::ShowScreen(EPopup::Talents);
    REQUIRE(house.LiveUntil([] { return World::Get().GetSceneName() == "main"; }, 30));
    CHECK(UIController::instance->screenscontainer->GetChildren().empty());
}

TEST_CASE("a game that is left while the star goes out of the house doesn't wait for the next scene") {
    LivingHouse house(ChannelType::Gaming);
    AskToLeave(house);
    Click("JustLeave");
    Game::currentEngine = Game::instance->engine;  // as at the front door
    REQUIRE(house.LiveUntil([] { return World::Get().GetSceneName() == "main"; }, 30));
    house.LiveSeconds(1);
    CHECK_FALSE(Game::currentEngine);
}

TEST_CASE("who goes back to the game while it is being saved isn't thrown out of it") {
    LivingHouse house(ChannelType::Gaming);
    AskToLeave(house);
    Click("SaveFirst");
    Click("Stay");
    SaveThread::Finish();
    house.LiveSeconds(2);
    CHECK(UIController::instance->IsPauseActive());
    CHECK(Game::instance);
}

TEST_CASE("the networks of a loaded game are its own") {
    LivingHouse house(ChannelType::Gaming);
    REQUIRE_FALSE(NetworkDAO::GetNetworks().empty());
    house.GoOnFrom(house.Save());
    CHECK(NetworkDAO::GetNetworks().front() == DAO::DAOExcel::Network->fill().front());
}

TEST_SUITE_END();
