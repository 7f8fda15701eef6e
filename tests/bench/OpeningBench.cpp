// Checks that a screen opens within one frame. New screens are included as soon as they have a template.
#include <doctest/doctest.h>

#include "platform/resources/Resources.h"
#include "platform/scene/World.h"
#include "platform/ui/Canvas.h"
#include "platform/ui/Interface.h"
#include "platform/ui/draw/Stock.h"
#include "services/interface/Ui.h"
#include "services/online/AchievementsScreen.h"
#include "services/saving/SaveGameDataManagerPC.h"
#include "services/startup/Services.h"
#include "tests/RunFrames.h"
#include "tests/bench/ProcessorSeconds.h"
#include "tests/simulation/LivingHouse.h"
#include "tests/ui/EveryScreen.h"
#include "ui/menu/UIMainController.h"

using namespace platform;

namespace {

constexpr double oneFrame = .033;

void Frame() {
    RunFrames(1);
    Interface::Update();
    for (Canvas* const canvas : Interface::Canvases()) canvas->RefreshShapes();
}

// Gives the time of the longest frame while a screen opens. It is the least of three rounds, because other
// programs may slow down one of them.
double LongestFrame(const std::function<void()>& open, const std::function<void()>& close) {
    double best = 1e9;
    for (int round = 0; round < 3; ++round) {
        Resources::DropUnused(0);
        Stock::Get().Clear();  // forget all drawn letters, as if the screen opened for the first time
        Frame();
        double longest = 0;
        for (int frame = 0; frame < 30; ++frame) {
            const double start = ProcessorSeconds();
            if (frame == 0) open();
            Frame();
            longest = std::max(longest, ProcessorSeconds() - start);
        }
        best = std::min(best, longest);
        close();
        RunFrames(30);
    }
    return best;
}

}  // namespace

TEST_SUITE_BEGIN("screens");

TEST_CASE("no screen of the house costs more than a frame to open") {
    for (const ScreenExample& screen : EveryScreen()) {
        INFO(NameOf(screen.kind));
        double best = 1e9;
        // Try up to three times, because other programs may slow down a round.
        for (int round = 0; round < 3 && best >= oneFrame; ++round) {
            LivingHouse house(screen.channel, 5, screen.settings);
            Stock::Get().Clear();  // forget all drawn letters, as if the screen opened for the first time
            screen.open();
            double longest = 0;
            for (int frames = 0, shown = 0; shown < 30; shown += Ui::IsScreenActive(screen.kind)) {
                REQUIRE_MESSAGE(++frames < 2000, "it didn't open");
                const double start = ProcessorSeconds();
                house.Frame();
                for (Canvas* const canvas : Interface::Canvases()) canvas->RefreshShapes();
                longest = std::max(longest, ProcessorSeconds() - start);
            }
            best = std::min(best, longest);
        }
        CHECK(best < oneFrame);
    }
}

TEST_CASE_FIXTURE(DataFolder, "no page of the menu costs more than a frame to open, with fifty saved games") {
    using Page = UIMainController::MAIN_SCREEN;
    for (int slot = 0; slot < 50; ++slot)
        Files::Write(SaveGameDataManagerPC::getFullFilename(Join("mia_plays_", slot)), "unread");
    World::Get().Clear();
    MakeServices();
    World::Get().LoadScene("main");
    RunFrames(60);
    UIMainController& menu = *UIMainController::GetInstance();
    const auto goTo = [&](Page page) { return [&menu, page] { menu.ChangeScreen(page); }; };
    CHECK(LongestFrame(goTo(Page::LOAD), goTo(Page::MAIN)) < oneFrame);
    CHECK(LongestFrame(goTo(Page::OPTIONS_GAME), goTo(Page::MAIN)) < oneFrame);
    CHECK(LongestFrame([] { World::Get().Instantiate("online/achievements"); },
                       [] { World::Get().FindComponent<AchievementsScreen>()->GetObject().Destroy(); }) <
          oneFrame);
    World::Get().Clear();
}

TEST_SUITE_END();
