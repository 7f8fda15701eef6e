// The clock stands while something is open that holds it, and goes on however the player leaves that.
#include <doctest/doctest.h>

#include <functional>

#include "data/DAOExcel.h"
#include "data/tables/Video.h"
#include "platform/scene/World.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "tests/simulation/LivingHouse.h"
#include "ui/channel/UIStrikeResolvePopup.h"
#include "ui/framework/UIController.h"
#include "ui/framework/UILoading.h"
#include "ui/hud/UIGame.h"
#include "ui/input/InputEventManager.h"
#include "ui/missions/UIAssignEncargo.h"
#include "ui/tutorial/UITutorial.h"
#include "world/furnishing/shelves/GameShelf.h"

using namespace platform;

static UIController& Screens() {
    return *UIController::instance;
}

static void AskAboutStrike() {
    DAO::Video& video = *DAO::DAOExcel::Video->New();
    video.Strike = 1;
    video.Save();
    Screens().popup_resolve->Fill(video.Id, 0, {});
}

struct Holder {
    const char* name;
    std::function<void()> open;
};
static const Holder holders[] = {
    {"a message", [] { Ui::Answer({.text = "Goat."}); }},
    {"a speech", [] { Ui::Answer({.text = "Goat.", .speaker = Engine::Get()->vidstar.get()}); }},
    {"an exam's mark", [] { Ui::ShowPopupMark(7); }},
    {"a new level", [] { Screens().ShowPopupLevelup(2, "", {}); }},
    {"the pay for ads", [] { Ui::ShowPopupCPM(); }},
    {"a question", [] { Ui::ShowConfirmPopup("Goat?", "Yes", "No", {}); }},
    {"a strike", [] { AskAboutStrike(); }},
    {"who does it", [] { Screens().assignEncargo->GetObject().SetActive(true); }},
    {"the guide",
     [] {
         Screens().tutorial->GetObject().SetActive(true);
         Screens().tutorial->ShowPopup("", "Goat.", {}, 0);
     }},
    {"the menu", [] { Screens().uiGame->ShowBoxOptions(); }},
    {"a screen", [] { Ui::ShowScreen(EPopup::Food); }},
    {"the pause", [] { Screens().ShowPause(); }},
    {"a flight to the shelf", [] { Engine::Get()->gamesShelf->StartFirstCameraTransition(); }},
};

// Presses Escape until the clock runs. Returns false if it never does, or if it runs although something that
// holds it is still open.
static bool GoesOn(LivingHouse& house) {
    for (int presses = 0; presses < 12; ++presses) {
        const float now = house.engine().current_day;
        house.LiveSeconds(1);
        if (house.engine().current_day > now && !house.engine().game_paused) return Screens().canResumeTime();
        InputEventManager::OnCancel.Raise();
    }
    return false;
}

static void OpenAnotherScreen(LivingHouse& house) {
    Ui::ShowScreen(EPopup::WeeklyExpenses);
    CHECK(house.LiveUntil([] { return Ui::IsScreenActive(EPopup::WeeklyExpenses); }, 5));
}
static void ChangeScene(LivingHouse& house) {
    Game::instance->loading = true;
    Game::currentEngine = Game::instance->GetEngine();
    Loader::LoadScene(World::Get().GetSceneName());
    REQUIRE(house.LiveUntil([] { return UILoading::instance().IsShowing(); }, 5));
    REQUIRE(house.LiveUntil([] { return !UILoading::instance().IsShowing(); }, 60));
}

TEST_SUITE_BEGIN("screens");

TEST_CASE("whatever holds the clock lets it go on, however it is left") {
    using Way = std::pair<const char*, std::function<void(LivingHouse&)>>;
    const Way ways[] = {
        {"at once", [](LivingHouse&) {}},
        {"after a moment", [](LivingHouse& house) { house.LiveSeconds(3); }},
        {"for another screen", OpenAnotherScreen},
        {"when everything is hidden", [](LivingHouse&) { Ui::HideAllScreens(); }},
        {"for another scene", ChangeScene},
    };
    for (const auto& [way, leave] : ways) {
        LivingHouse house(ChannelType::Gaming, 5, {"house=2", "level=14", "games=3", "quiet=1"});
        REQUIRE(GoesOn(house));
        for (const Holder& holder : holders) {
            INFO(holder.name, ", left ", way);
            holder.open();
            REQUIRE(house.LiveUntil([&] { return house.engine().game_paused; }, 5));
            leave(house);
            CHECK(GoesOn(house));
        }
    }
}

TEST_SUITE_END();
