// Saves the game and leaves it after an evening out, and goes on with it at once.
#include <utility>

#include "services/startup/Loader.h"
#include "tests/whole_game/Habit.h"
#include "tests/whole_game/Self.h"
#include "tests/whole_game/Touch.h"
#include "tests/whole_game/WayOfLife.h"

Habits Breaks() {
    if (!WayOfLife::Own().leavesOften) return {};
    const auto hasComeHome = [wasOut = false]() mutable {
        if (!Loader::IsInHouse()) wasOut = true;
        return Self::IsFree() && std::exchange(wasOut, false);
    };
    return {{"take a break", hasComeHome, [] { return Touch::ClickInTurn({"Pause", "Exit", "SaveFirst"}); }}};
}
