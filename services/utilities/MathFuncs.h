// Chance: draws that the whole game shares.
#pragma once
#include "platform/core/Enum.h"

struct MathFuncs {
    static bool CheckProbability(int prob);    // percent
    static int RandomRange(int min, int max);  // max never comes
    static float RandomRange(float min, float max);
    // The mean of several draws: the more, the more they crowd in the middle.
    static float NormalizedRandom(float min, float max, int inverse_dispersion);
    static int NormalizedRandom(int min, int max, int inverse_dispersion);  // max can come
    template <class E>
    static E RandomEnumValue() {
        const auto all = platform::AllOf<E>();
        return E(all[std::size_t(RandomRange(0, int(all.size())))].value);
    }
};
