// Whoever asks for two things at once asks for two that go together: what was asked for isn't held against
// the player. `fitOf` says how well one of a list goes with the rest: from 0 to 5, unless `well` has another
// scale.
#pragma once
#include <algorithm>

#include "services/utilities/Extensions.h"

namespace GoodMatch {

template <class List, class Fit>
float Best(const List& choice, const Fit& fitOf) {
    float best = 0;
    for (const auto& one : choice) best = std::max(best, float(fitOf(one)));
    return best;
}

template <class List, class Fit>  // any that fits well; if there is none, one of the best
typename List::value_type Draw(List choice, const Fit& fitOf, float well = 4) {
    const float enough = std::min(Best(choice, fitOf), well);
    std::erase_if(choice, [&](const auto& one) { return float(fitOf(one)) < enough; });
    return Extensions::PickRandom(choice);
}

}  // namespace GoodMatch
