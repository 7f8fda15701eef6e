// Checks that the channel's screen and the wall stay fast with ten years of history.
#include <doctest/doctest.h>

#include <cstdio>

#include "platform/ui/Canvas.h"
#include "platform/ui/Interface.h"
#include "platform/ui/widgets/Chart.h"
#include "platform/ui/widgets/Tabs.h"
#include "platform/ui/widgets/VirtualList.h"
#include "services/interface/Errands.h"
#include "services/interface/Ui.h"
#include "simulation/channel/ChannelScreens.h"
#include "tests/bench/ProcessorSeconds.h"
#include "tests/simulation/LivingHouse.h"
#include "ui/channel/UIChannelScreen.h"
#include "ui/framework/UIController.h"

using namespace platform;

namespace {

using Times = std::map<std::string, double>;  // seconds, the least of several rounds

// Measures twenty frames, each with a step before it.
void Measure(Times& times, const std::string& what, LivingHouse& house,
             const std::function<void(int)>& step) {
    // Counts processor time from here, so whatever the caller did before Measure stays out of the
    // result.
    const double start = ProcessorSeconds();
    for (int frame = 0; frame < 20; ++frame) {
        step(frame);
        house.Frame();
        // Refreshes the shapes within the measured time, so that this work counts too.
        for (Canvas* const canvas : Interface::Canvases()) canvas->RefreshShapes();
    }
    // The huge first value makes any real measurement replace it. Keeping the least of all rounds
    // drops those that something else slowed down.
    double& best = times.try_emplace(what, 1e9).first->second;
    best = std::min(best, ProcessorSeconds() - start);
}

// Stores two times under `what`, one for opening and one for scrolling.
void OpenAndScroll(Times& times, const std::string& what, LivingHouse& house, EPopup kind,
                   const std::function<void()>& open) {
    // Only the first of the twenty frames opens the screen; the others include whatever work
    // follows.
    Measure(times, what + ", opening", house, [&](int frame) {
        if (frame == 0) open();
    });
    // Stops the test here if the screen didn't open, as the next line dereferences it.
    REQUIRE(Ui::IsScreenActive(kind));
    const SceneObject& screen = UIController::instance->GetScreen(kind)->GetObject();
    Measure(times, what + ", scrolling", house, [&](int frame) {
        for (VirtualList* list : screen.FindComponents<VirtualList>(false)) {
            // Moves 12 further each frame, from 0 to 228.
            list->ScrollTo(float(frame) * 12);
            // A list makes only the rows that are visible.
            CHECK(list->GetObject().GetChildren().size() <= 12);
        }
        for (Chart* chart : screen.FindComponents<Chart>(false))
            chart->OnMove(frame < 10 ? Direction::Left : Direction::Right);
    });
}

// Builds a house with `days` of history and returns the best times of seven rounds.
Times TimesAfter(int days) {
    LivingHouse house(
        ChannelType::Gaming, 5,
        {"house=3", "level=25", "subs=64000", "phone=3", "games=8", Join("later=", days),
         Join("history=", days), Join("wall=", std::min(days, 30))});  // the game deletes older posts
    // Lets the house settle before anything is measured.
    house.LiveSeconds(3);
    Times times;
    for (int round = 0; round < 7; ++round) {
        OpenAndScroll(times, "overview", house, EPopup::Channel, [] { Ui::ShowScreen(ChannelPage{}); });
        // The cast to a reference throws if the screen is of another type, which fails the test.
        auto& channel = dynamic_cast<UIChannelScreen&>(*UIController::instance->GetScreen(EPopup::Channel));
        channel.ForceUpdate();
        for (const auto& [tab, name] : {std::pair{1, "videos"}, {2, "statistics"}, {3, "ranking"}})
            OpenAndScroll(times, name, house, EPopup::Channel,
                          [&, tab = tab] { channel.ButtonsTabs->Pick(tab); });
        // Closes everything so that the next measurement really opens its screen anew.
        Ui::HideAllScreens();
        house.LiveSeconds(1);
        OpenAndScroll(times, "wall", house, EPopup::Mobile, [] {
            // The page must be chosen before the phone is shown.
            Errands::Get().screenToOpen = PhonePage::Wall;
            Ui::ShowScreen(EPopup::Mobile);
        });
        Ui::HideAllScreens();
        house.LiveSeconds(1);
    }
    return times;
}

}  // namespace

TEST_CASE("after ten years the channel and the wall take at most twice as long as on day ten") {
    // Both houses are measured in the same run, so the limit is a ratio and doesn't depend on how
    // fast the machine is. Both yield the same names, which `young.at` relies on.
    const Times young = TimesAfter(10), old = TimesAfter(3650);
    for (const auto& [what, seconds] : old) {
        std::printf("%-24s %6.1f ms beside %6.1f ms: %.2f times\n", what.c_str(), seconds * 1000,
                    young.at(what) * 1000, seconds / young.at(what));
        // If a step took 4 ms on day ten, 8 ms still passes and 9 ms fails. CHECK lets the
        // remaining steps be printed and compared after a failure.
        CHECK(seconds <= 2 * young.at(what));
    }
}
