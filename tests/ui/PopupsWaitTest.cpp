// What popups wait for, and what waits for them, in a house where somebody lives.
#include <doctest/doctest.h>

#include <set>

#include "minigames/arcade/MiniGameAbstract.h"
#include "minigames/arcade/MiniGameController.h"
#include "platform/input/Devices.h"
#include "platform/input/Input.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "tests/simulation/LivingHouse.h"
#include "tests/simulation/video/Videos.h"
#include "ui/framework/UIController.h"
#include "ui/hud/menus/UISpawner.h"
#include "ui/popups/UIGenericPopupBi.h"
#include "ui/popups/UIGenericPopupRival.h"
#include "ui/tutorial/UITutorial.h"
#include "ui/video/VideoScreens.h"
#include "world/objects/computer/TComputer.h"

TEST_CASE("news wait for a video that is being cut; a contest that has to begin doesn't") {
    LivingHouse house(ChannelType::Gaming);
    UIController& screens = *UIController::instance;
    Videos::Edited(Videos::OfNewestGame(VideoType::Gameplay))->data->Id_group_pc =
        FindThing<TComputer>()->group;
    house.player().EnqueueAction({EOrderActions::OA_CreateVideo, house.player()});
    house.LiveSeconds(.5f);
    const auto tell = [&](bool isForContest) {
        screens.Say({.title = "The cook-off", .text = "It begins.", .isForContest = isForContest});
    };
    const auto isTold = [&] {
        house.LiveSeconds(1);
        return screens.IsTherePopupVisible();
    };
    tell(false);
    CHECK_FALSE(isTold());
    tell(true);
    SUBCASE("") {}
    SUBCASE("other news come just before its first words") {
        tell(false);
    }
    CHECK(isTold());
}

TEST_CASE("a question waits until an arcade game is over, because the next shot would answer it") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    UIController& screens = *UIController::instance;
    MiniGameController::ShowMiniGame(MiniGameController::GetMiniGame(MiniGameType::SpaceInvaders));
    screens.Say({.title = "Coming?", .text = "Tonight", .no = "No"});
    const float day = house.engine().current_day;
    CHECK_FALSE(house.LiveUntil([&] { return screens.IsTherePopupVisible(); }, 5));
    CHECK(house.engine().current_day == day);  // nobody has begun it
    MiniGameController::CloseCurrentMinigame();
    CHECK(house.LiveUntil([&] { return screens.IsTherePopupVisible(); }, 5));
}

TEST_CASE("no day passes while the player leaves the camera for selfies open") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=3", "level=20", "phone=3", "quiet=1"});
    house.player().ChangeState(EPlayerStates::PS_Selfie);
    REQUIRE(house.LiveUntil([] { return Ui::IsScreenActive(EPopup::Selfie); }, 5));
    const float day = house.engine().current_day;
    house.LiveSeconds(60);
    CHECK(house.engine().current_day == day);
    Ui::HideScreen(EPopup::Selfie);
    house.LiveSeconds(2);
    CHECK(house.engine().current_day > day);
}

TEST_CASE("the game waits until a question is answered, and a message is read") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    UIController& screens = *UIController::instance;
    for (const std::string& no : {"No", ""}) {
        int answers = 0;
        screens.Say({.title = "Coming?", .text = "Tonight", .no = no, .answered = [&](bool) { ++answers; }});
        REQUIRE(house.LiveUntil([&] { return screens.IsTherePopupVisible(); }, 5));
        const float asked = house.engine().current_day;
        house.LiveSeconds(60);
        CHECK(screens.IsTherePopupVisible());
        CHECK(house.engine().current_day == asked);
        screens.popBi->OnButtonOk();
        house.LiveSeconds(1);
        CHECK(answers == 1);
        CHECK(house.engine().current_day > asked);
    }
}

TEST_CASE("a round menu is left in peace, but one that was forgotten gives way to somebody who waits") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    UIController& screens = *UIController::instance;
    UISpawner::CreateMenu(platform::vec3(0), std::vector<std::string>{"Sit", "Sleep"}, {}, nullptr,
                          {true, true});
    house.LiveSeconds(30);
    CHECK(UISpawner::IsMenuOpen());
    screens.Say({.title = "Valter", .text = "Have you a minute?"});
    house.LiveSeconds(10);
    CHECK(UISpawner::IsMenuOpen());
    house.LiveSeconds(10);
    CHECK_FALSE(UISpawner::IsMenuOpen());
    CHECK(screens.IsTherePopupVisible());
}

TEST_CASE("news wait for a lesson, and if the player has left it alone, the game is paused") {
    LivingHouse house(ChannelType::Gaming, 1, {"quiet=1", "lesson=Decoracion"});
    UIController& screens = *UIController::instance;
    REQUIRE(house.LiveUntil([] { return Tutorial::IsRunning(); }, 3));
    UITutorial::Get()->ButtonPopupOK();
    screens.Say({.title = "Valter", .text = "Have you a minute?"});
    house.LiveSeconds(100);
    CHECK_FALSE(screens.IsPauseActive());
    CHECK(house.LiveUntil([&] { return screens.IsPauseActive(); }, 30));
    platform::Input::FeedScroll({0, 1});
    screens.HidePause();
    house.LiveSeconds(2);
    CHECK_FALSE(screens.IsPauseActive());
    CHECK_FALSE(screens.IsTherePopupVisible());
    CHECK(Tutorial::IsActiveObjective(EObjective::AbreTienda));
}

TEST_CASE("a lesson that begins while the player only watches isn't covered by the pause at once") {
    LivingHouse house(ChannelType::Gaming, 1, {"quiet=1", "untaught=Trabajar"});
    const auto isPaused = [] { return UIController::instance->IsPauseActive(); };
    house.LiveSeconds(130);
    house.engine().vidstar->SetMaxStats();
    REQUIRE(house.LiveUntil([] { return Tutorial::StartPostTutorial(PostTutorial::Trabajar); }, 30));
    CHECK_FALSE(house.LiveUntil(isPaused, 100));
    CHECK(house.LiveUntil(isPaused, 30));
}

TEST_CASE("a lesson about a teammate, who goes home every night, is paused, too, if the player has left") {
    LivingHouse house(ChannelType::Moda, 1,
                      {"quiet=1", "house=2", "level=14", "furnished=1", "team=1", "designers=1",
                       "lesson=ModaCrearColaborador_CrearStart"});
    REQUIRE(house.LiveUntil([] { return Tutorial::IsRunning(); }, 3));
    REQUIRE(house.LiveUntil([] { return !Tutorial::IsRunning(); }, 90));
    CHECK(house.LiveUntil([] { return UIController::instance->IsPauseActive(); }, 300));
}

TEST_CASE("a mouse that passes over the game on its way to another window doesn't keep a lesson going") {
    LivingHouse house(ChannelType::Gaming, 1, {"quiet=1", "lesson=Decoracion"});
    REQUIRE(house.LiveUntil([] { return Tutorial::IsRunning(); }, 3));
    UITutorial::Get()->ButtonPopupOK();
    platform::Devices::ChangeFocus(false);
    for (int minute = 1; minute <= 3; ++minute) {
        platform::Input::FeedPointer({400 + 50 * float(minute), 300});
        house.LiveSeconds(60);
    }
    platform::Devices::ChangeFocus(true);
    CHECK(UIController::instance->IsPauseActive());
}

TEST_CASE("comments that the player has read while they waited for their turn don't open again") {
    for (const bool areRead : {false, true}) {
        CAPTURE(areRead);
        LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
        UIController& screens = *UIController::instance;
        DAO::Video& video = *Videos::Edited(Videos::OfNewestGame(VideoType::Gameplay))->data;
        video.Save();
        screens.ShowVideoComments(&video);
        const auto isOpen = [] { return Ui::IsScreenActive(EPopup::VideoComments); };
        if (areRead) {
            Ui::ShowScreen(CommentsToRead{&video});
            REQUIRE(house.LiveUntil(isOpen, 3));
            Ui::HideActiveScreen(false);
            REQUIRE(house.LiveUntil([&] { return !isOpen(); }, 3));
        }
        CHECK(house.LiveUntil(isOpen, 20) != areRead);
    }
}

TEST_CASE("nothing opens under a hand that is about to click, unless it never rests") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    UIController& screens = *UIController::instance;
    house.LiveSeconds(3);
    const auto moveFor = [&](float seconds) {
        for (float moved = 0; moved < seconds; moved += LivingHouse::step) {
            platform::Input::FeedPointer({400 + 20 * moved, 300});
            house.Frame();
        }
        return screens.IsTherePopupVisible();
    };
    moveFor(.1f);
    screens.Say({.title = "Valter", .text = "Have you a minute?"});
    CHECK_FALSE(moveFor(3));
    SUBCASE("it has clicked") {
        house.LiveSeconds(1);
        CHECK(screens.IsTherePopupVisible());
    }
    SUBCASE("a mouse that trembles") {
        CHECK(moveFor(4));
    }
}

TEST_CASE("what the future self says comes in one go, whoever else waits and however the hand moves") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1", "house=3", "story=Casa4_Inicio"});
    UIController& screens = *UIController::instance;
    const UIGenericPopupRival& speech = *screens.popRival;
    REQUIRE(house.LiveUntil([&] { return speech.isVisible; }, 20));
    screens.Say({.title = "Valter", .text = "Have you a minute?"});
    std::set<std::string> heard;
    for (int sentence = 1; sentence <= 3; ++sentence) {
        REQUIRE(speech.isVisible);
        heard.insert(speech.textDes->text);
        platform::Input::FeedPointer({400 + 50.f * float(sentence), 300});
        speech.buttonClose->Click();
        house.LiveSeconds(.1f);
    }
    CHECK(heard.size() == 3);
    CHECK_FALSE(screens.IsTherePopupVisible());
    CHECK(house.LiveUntil([&] { return screens.popBi->isVisible; }, 5));
}

TEST_CASE("a round menu that was forgotten in a lesson doesn't keep the game from being paused") {
    LivingHouse house(ChannelType::Gaming, 1, {"quiet=1", "lesson=Decoracion"});
    REQUIRE(house.LiveUntil([] { return Tutorial::IsRunning(); }, 3));
    UITutorial::Get()->ButtonPopupOK();
    UISpawner::CreateMenu(platform::vec3(0), std::vector<std::string>{"Sit"}, {}, nullptr, {true});
    CHECK(house.LiveUntil([] { return UIController::instance->IsPauseActive(); }, 150));
}
