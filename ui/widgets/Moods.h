// How a teammate's mood looks, the same on every screen.
#pragma once
#include <string_view>

#include "platform/core/EnumTable.h"
#include "platform/ui/Style.h"
#include "simulation/market/Collaborators.h"

struct MoodLook {
    // Points at a string literal, so it stays valid after the table in LookOf is gone.
    std::string_view icon;
    platform::Tone tone;
};

inline MoodLook LookOf(Collaborators::Mood mood) {
    namespace Style = platform::Style;
    // The rows must stand in the order of Collaborators::Mood, whose value is the index.
    const MoodLook looks[] = {
        {"angry", Style::red}, {"sad", Style::sun}, {"happy", Style::good}, {"fun", Style::good}};
    // Stops the build when a mood is added without a look, but can't notice a changed order.
    static_assert(std::size(looks) == platform::EnumCount<Collaborators::Mood>());
    return looks[int(mood)];
}
