// What a player buys without being asked: better things to make videos with, and food.
#include "tests/whole_game/Shopping.h"

#include <cctype>

#include "platform/core/Text.h"
#include "platform/play/ThingFinder.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "services/interface/Ui.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "tests/whole_game/Habit.h"
#include "tests/whole_game/Self.h"
#include "tests/whole_game/Touch.h"

using namespace platform;

namespace {

float PriceOn(const Control& control) {  // 0 if it says none
    std::string digits;
    for (const char letter : control.ShownText())
        if (std::isdigit(letter) || letter == '.') digits += letter;
    return control.ShownText().starts_with('$') ? ToNumber(digits).value_or(0) : 0;
}

const Control* DearestUpTo(float budget) {
    const Control* best = nullptr;
    for (const Control* control : Focus::Controls()) {
        const float price = PriceOn(*control);
        if (price <= 0 || price > budget || !Touch::CanClick(control->GetObject())) continue;
        if (!best || price > PriceOn(*best)) best = control;
    }
    return best;
}

}  // namespace

Routine Buy(std::string shop, float budget, std::string shelf) {
    co_await Touch::Choose("Computer", {"Go shopping"});
    for (int tries = 0; tries < 60 && !Touch::CanClick(shop); ++tries) co_await RealSeconds(.25);
    co_await RealSeconds(.5);
    co_await Touch::Click(shop);
    co_await RealSeconds(1);
    if (!shelf.empty()) {
        co_await Touch::Click(shelf);
        co_await RealSeconds(.7);
    }
    if (const Control* thing = DearestUpTo(budget)) {
        co_await Touch::Click(thing->GetObject());
        co_await RealSeconds(.6);
    }
    co_await Touch::Click(std::string(Touch::FirstOf({"All right"})));
    co_await Touch::Click("Browser/Panel/Panel/Close");
    co_await RealSeconds(.5);
}

Habits Shopping() {
    const auto has = [](float money) {
        return Self::IsFree() && !Self::IsSaving() && Engine::Get()->money > money;
    };
    const auto part = [](float share) { return Engine::Get()->money * share; };
    return {{"buy a game", [=] { return Engine::GetChannelType() == ChannelType::Gaming && has(25); },
             [=] { return Buy("Pixel Barn", part(.5f)); }, 240},
            {"buy for the computer", [=] { return has(60); }, [=] { return Buy("Gizmo Goose", part(.6f)); },
             400}};
}
