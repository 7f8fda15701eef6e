// Checks that one press of the gamepad's X does one thing.
#include <doctest/doctest.h>

#include "platform/input/Input.h"
#include "platform/play/ThingFinder.h"
#include "platform/render/Screen.h"
#include "services/interface/Ui.h"
#include "services/messages/Messages.h"
#include "tests/simulation/LivingHouse.h"
#include "ui/input/InputEventManager.h"
#include "ui/input/UIBoxCursorPad.h"

using namespace platform;

namespace {

struct PlayedByPad {
    LivingHouse house{ChannelType::Gaming, 5, {"quiet=1"}};
    PlayedByPad() { InputEventManager::ChangeGamepadControl(true, false); }
    ~PlayedByPad() { InputEventManager::ChangeGamepadControl(false, false); }

    void PressXOver(std::string_view name) {
        house.LiveSeconds(1);
        std::string problem;
        const std::optional<vec2> spot = ThingFinder::FindSpot(name, problem);
        INFO(problem);
        REQUIRE(spot);
        const vec2 at = *spot / vec2(Screen::Size());
        UIBoxCursorPad::instance->SetScreenPosition(at.x, 1 - at.y);
        for (const bool down : {true, false}) {
            Input::FeedPadButton(PadButton::X, down);
            house.Frame();
        }
    }
};

}  // namespace

TEST_CASE_FIXTURE(PlayedByPad, "X answers no question that lies under the hidden pointer") {
    int answers = 0;
    Ui::ShowConfirmPopup("Sell it?", "Yes", "No", [&](bool) { ++answers; });
    PressXOver("QuestionYes");
    CHECK(answers == 0);
}

TEST_CASE_FIXTURE(PlayedByPad, "X opens a page from the bar of the house once") {
    int opened = 0;
    const Subscription subscription = Message<EventScreen_IN>().Subscribe([&](const auto&) { ++opened; });
    PressXOver("BarChannel");
    house.LiveSeconds(1);
    CHECK(Ui::IsScreenActive(EPopup::Channel));
    CHECK(opened == 1);
}
