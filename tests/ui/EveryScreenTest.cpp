#include <doctest/doctest.h>

#include "platform/scene/SceneObject.h"
#include "platform/ui/Interface.h"
#include "platform/ui/widgets/Tabs.h"
#include "services/interface/Ui.h"
#include "simulation/stories/MiniHistorias.h"
#include "tests/simulation/LivingHouse.h"
#include "tests/ui/EveryScreen.h"
#include "ui/input/InputEventManager.h"

using namespace platform;

TEST_CASE("every screen opens without an error, and Escape leads back to a running game") {
    for (const ScreenExample& screen : EveryScreen()) {
        INFO(NameOf(screen.kind));
        LivingHouse house(screen.channel, 5, screen.settings);
        screen.open();
        CHECK(house.LiveUntil([&] { return Ui::IsScreenActive(screen.kind); }, 60));
        house.LiveSeconds(1);
        CHECK(Ui::IsScreenActive(screen.kind));
        if (screen.closesOnCancel) {
            for (int step = 0; step < 8 && Ui::IsThereScreenVisible(); ++step) {
                InputEventManager::OnCancel.Raise();
                house.LiveSeconds(1);
            }
            CHECK_FALSE(Ui::IsScreenActive(screen.kind));
            // Leaving the browser may bring up a small story, which holds the clock for its answer.
            const bool storyFollows =
                screen.kind == EPopup::Shop && house.engine().miniHistorias->activeHistory;
            CHECK(house.LiveUntil(
                [&] { return storyFollows ? Ui::canResumeTime() : !house.engine().game_paused; }, 5));
        }
        CHECK(ErrorCount() == 0);
        ForgetErrors();
    }
}

TEST_CASE("a screen that is asked for while another is opening comes after it") {
    LivingHouse house(ChannelType::Gaming);
    std::string opened;
    Ui::ShowScreen(EPopup::Food, [&] { opened += "food "; });
    Ui::ShowScreen(EPopup::WeeklyExpenses, [&] { opened += "expenses"; });
    house.LiveSeconds(1);
    CHECK(opened == "food expenses");
    CHECK(Ui::ActiveScreen() == EPopup::WeeklyExpenses);
}

TEST_CASE("Escape closes the question and leaves the screen below it") {
    LivingHouse house(ChannelType::Gaming);
    Ui::ShowScreen(EPopup::Food);
    house.LiveSeconds(1);
    std::optional<bool> answer;
    Ui::ShowConfirmPopup("Sure?", "Yes", "No", [&](bool accepted) { answer = accepted; });
    house.LiveSeconds(1);
    InputEventManager::OnCancel.Raise();
    house.LiveSeconds(1);
    CHECK(answer == false);
    CHECK(Ui::IsScreenActive(EPopup::Food));
}

TEST_CASE("every tab of the album opens, on each kind of channel") {
    for (const auto& [channel, tabs] : {std::pair(ChannelType::Gaming, 5), std::pair(ChannelType::Music, 5),
                                        std::pair(ChannelType::Cocina, 5), std::pair(ChannelType::Moda, 4)}) {
        CAPTURE(NameOf(channel));
        LivingHouse house(channel);
        Ui::ShowScreen(EPopup::CardsAlbum);
        house.LiveSeconds(1);
        int opened = 0;
        for (const auto& tab : Interface::Find("Collections")->GetObject().GetChildren()) {
            if (!tab->IsActive()) continue;
            tab->NeedComponent<Tab>().Click();
            house.LiveSeconds(.2f);
            ++opened;
        }
        CHECK(opened == tabs);
        CHECK(ErrorCount() == 0);
    }
}

TEST_CASE("the browser is still open after the screen above it was closed") {
    LivingHouse house(ChannelType::Gaming);
    Ui::ShowScreen(EPopup::Shop);
    house.LiveSeconds(1);
    Ui::ShowScreen(EPopup::WeeklyExpenses);
    house.LiveSeconds(1);
    REQUIRE(Ui::ActiveScreen() == EPopup::WeeklyExpenses);
    InputEventManager::OnCancel.Raise();
    house.LiveSeconds(1);
    CHECK(Ui::IsScreenActive(EPopup::Shop));
    CHECK(Ui::IsThereScreenVisible());
    CHECK(house.engine().game_paused);
}
