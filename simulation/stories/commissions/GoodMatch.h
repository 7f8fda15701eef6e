// Whoever asks for two things at once asks for two that go together: what was asked for isn't held against
// the player. `fitOf` says how well one of a list goes with the rest: from 0 to 5, unless `well` has another
// scale.
#pragma once
#include <algorithm>

#include "services/utilities/Extensions.h"
#include "simulation/stories/commissions/AskedBefore.h"

namespace GoodMatch {

template <class List, class Fit>
float Best(const List& choice, const Fit& fitOf) {
    float best = 0;
    for (const auto& one : choice) best = std::max(best, float(fitOf(one)));
    return best;
}

template <class List, class Fit>  // all that fit well; if there are none, the best
List Fitting(List choice, const Fit& fitOf, float well = 4) {
    const float enough = std::min(Best(choice, fitOf), well);
    std::erase_if(choice, [&](const auto& one) { return float(fitOf(one)) < enough; });
    return choice;
}

template <class List, class Fit>
typename List::value_type Draw(const List& choice, const Fit& fitOf) {
    return Extensions::PickRandom(Fitting(choice, fitOf));
}

// One of a table's rows that fit well, and rather not what was asked for the last time.
template <class Rows, class Fit>
typename Rows::value_type DrawAnother(const AskedBefore::Days& lastDays, const Rows& choice, const Fit& fitOf,
                                      float well = 4) {
    return Extensions::PickRandom(AskedBefore::LongestAgo(Fitting(choice, fitOf, well), lastDays,
                                                          [](const auto& row) { return row->Id; }));
}

}  // namespace GoodMatch
