// Opening a screen costs no more than a frame. A new screen is measured as soon as its kind has a template.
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

// The longest frame from the request until the screen is filled, laid out, painted and has come in.
// It is the best of three first openings, so that what else the machine does hardly counts.
double LongestFrame(const std::function<void()>& open, const std::function<void()>& close) {
    double best = 1e9;
    for (int round = 0; round < 3; ++round) {
        Resources::DropUnused(0);
        Stock::Get().Clear();  // no letter of it has been drawn yet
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
        for (int round = 0; round < 3 && best >= oneFrame;
             ++round) {  // what else the machine does slows some
            LivingHouse house(screen.channel, 5, screen.settings);
            Stock::Get().Clear();  // no letter of it has been drawn yet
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
