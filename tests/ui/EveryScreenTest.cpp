#include <doctest/doctest.h>

#include "minigames/restaurant/screens/UIDesafioCocina.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "platform/ui/Focus.h"
#include "platform/ui/Interface.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/DropDown.h"
#include "platform/ui/widgets/Popup.h"
#include "platform/ui/widgets/Tabs.h"
#include "services/interface/Ui.h"
#include "simulation/stories/MiniHistorias.h"
#include "tests/simulation/LivingHouse.h"
#include "tests/ui/EveryScreen.h"
#include "ui/fashion/shows/UIModaCreateCatwalk.h"
#include "ui/framework/UIController.h"
#include "ui/framework/UIGenericScreen.h"
#include "ui/input/InputEventManager.h"
#include "ui/music/UIComposition.h"
#include "ui/music/UIConcert.h"
#include "ui/popups/UIMenuConfirmation.h"
#include "world/furnishing/ObjectFloor.h"

using namespace platform;

// A button with a price that the player can't pay must not look as if it could be pressed.
static void CheckPricesAreRed() {
    for (const Button* button : World::Get().FindComponents<Button>())
        if (button->IsActive() && !button->IsDisabled() && button->kind == ButtonKind::Buy &&
            button->text->find('$') != std::string::npos)
            CHECK_MESSAGE(button->isTooDear, button->GetObject().Path(), ": ", button->text.Get());
}

TEST_CASE("every screen opens without an error, and Escape leads back to a running game") {
    for (const ScreenExample& screen : EveryScreen()) {
        INFO(NameOf(screen.kind));
        LivingHouse house(screen.channel, 5, screen.settings);
        house.engine().SetMoney(0);
        screen.open();
        CHECK(house.LiveUntil([&] { return Ui::IsScreenActive(screen.kind); }, 60));
        house.LiveSeconds(1);
        CHECK(Ui::IsScreenActive(screen.kind));
        CheckPricesAreRed();
        if (screen.closesOnCancel) {
            for (int step = 0; step < 8 && Ui::IsThereScreenVisible(); ++step) {
                InputEventManager::OnCancel.Raise();
                house.LiveSeconds(1);
            }
            CHECK_FALSE(Ui::IsScreenActive(screen.kind));
            // Leaving the browser may bring up a small story, which holds the clock for its answer.
            const bool storyFollows =
                screen.kind == EPopup::Shop && house.engine().miniHistorias->activeHistory;
            CHECK(house.LiveUntil([&] { return storyFollows || !house.engine().game_paused; }, 5));
        }
        CHECK(ErrorCount() == 0);
        ForgetErrors();
    }
}

TEST_CASE("every floor is shown while a video is set up, so that the player sees each desk") {
    for (const ScreenExample& screen : EveryScreen()) {
        if (screen.kind != EPopup::Creativity && screen.kind != EPopup::CreativityMusic) continue;
        INFO(NameOf(screen.kind));
        LivingHouse house(screen.channel, 5, {"house=3", "level=20", "quiet=1"});
        screen.open();
        REQUIRE(house.LiveUntil([&] { return Ui::IsScreenActive(screen.kind); }, 60));
        CHECK(
            std::ranges::all_of(Game::instance->floorObjects, [](const auto& one) { return one->visible; }));
    }
}

template <class Screen>
static Screen& Open() {
    return *World::Get().FindComponent<Screen>();
}
static void Choose(DropDown& list) {
    list.chosen = 1;
    list.picked.Raise(1);
}

// The test above checks that nothing is asked if nothing was made.
TEST_CASE("what one has made on a screen isn't thrown away without a question") {
    struct Work {
        EPopup kind;
        ChannelType channel;
        std::function<void()> begin;
    };
    const Work works[] = {
        {EPopup::CreateComposition, ChannelType::Music, [] { Open<UIComposition>().randomButton->Click(); }},
        {EPopup::Concert, ChannelType::Music, [] { Choose(*Open<UIConcert>().dateDropdown); }},
        {EPopup::DesafioCocina, ChannelType::Cocina, [] { Choose(*Open<UIDesafioCocina>().dateDropdown); }},
        {EPopup::ModaCatwalk, ChannelType::Moda, [] { Choose(*Open<UIModaCreateCatwalk>().dateDropdown); }},
    };
    for (const auto& [kind, channel, begin] : works) {
        INFO(NameOf(kind));
        LivingHouse house(channel, 5, {"house=2", "level=14"});
        Ui::ShowScreen(kind);
        REQUIRE(house.LiveUntil([&] { return Ui::IsScreenActive(kind); }, 60));
        house.LiveSeconds(1);
        begin();
        InputEventManager::OnCancel.Raise();
        house.LiveSeconds(1);
        CHECK(UIController::instance->globalAlertPopup->popup->IsActive());
        InputEventManager::OnCancel.Raise();  // answers the question with no
        house.LiveSeconds(1);
        CHECK_FALSE(UIController::instance->globalAlertPopup->popup->IsActive());
        CHECK(Ui::IsScreenActive(kind));
    }
}

TEST_CASE("the button that goes on with a plan says what is still to be chosen") {
    struct Planner {
        EPopup kind;
        ChannelType channel;
        std::function<const Button&()> next;
    };
    const Planner planners[] = {
        {EPopup::Concert, ChannelType::Music, []() -> auto& { return *Open<UIConcert>().nextButton; }},
        {EPopup::DesafioCocina, ChannelType::Cocina,
         []() -> auto& { return *Open<UIDesafioCocina>().nextButton; }},
        {EPopup::ModaCatwalk, ChannelType::Moda,
         []() -> auto& { return *Open<UIModaCreateCatwalk>().nextButton; }},
    };
    for (const auto& [kind, channel, next] : planners) {
        INFO(NameOf(kind));
        LivingHouse house(channel, 5, {"house=2", "level=14", "money=9000"});
        Ui::ShowScreen(kind);
        REQUIRE(house.LiveUntil([&] { return Ui::IsScreenActive(kind); }, 60));
        house.LiveSeconds(1);
        CHECK_FALSE(next().interactable);
        CHECK_FALSE(next().tooltip->empty());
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

TEST_CASE("an open question keeps the focus from a screen below it, but not from the pause screen above it") {
    LivingHouse house(ChannelType::Gaming);
    const UIMenuConfirmation& question = *UIController::instance->globalAlertPopup;
    std::optional<bool> answer;
    Ui::ShowConfirmPopup("Sure?", "Yes", "No", [&](bool accepted) { answer = accepted; });
    house.LiveSeconds(1);
    Focus::Set(question.cancelBut.Get());

    UIController::instance->ShowPause();  // as when a gamepad is unplugged
    house.LiveSeconds(1);
    InputEventManager::OnCancel.Raise();
    house.LiveSeconds(1);
    CHECK_FALSE(UIController::instance->IsPauseActive());
    CHECK_FALSE(answer);
    CHECK(house.engine().game_paused);

    Ui::ShowScreen(EPopup::Food);
    house.LiveSeconds(1);
    CHECK(Focus::Get() == question.cancelBut.Get());
    Focus::Press();
    house.LiveSeconds(1);
    CHECK(answer == false);
    REQUIRE(Focus::Get());
    CHECK(Focus::Get()->GetObject().FindComponentAbove<UIGenericScreen>() ==
          UIController::instance->GetScreen(EPopup::Food));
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
