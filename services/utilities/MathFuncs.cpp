#include "services/utilities/MathFuncs.h"

#include <stdexcept>

#include "platform/core/Random.h"
#include "platform/core/Text.h"

using platform::Random;

bool MathFuncs::CheckProbability(int prob) {
    return RandomRange(0, 100) < prob;
}

int MathFuncs::RandomRange(int min, int max) {
    if (min > max) throw std::invalid_argument(platform::Join("no number lies between ", min, " and ", max));
    return Random::Shared().Range(min, max);
}
float MathFuncs::RandomRange(float min, float max) {
    return Random::Shared().Range(min, max);
}

float MathFuncs::NormalizedRandom(float min, float max, int inverse_dispersion) {
    const int draws = std::max(inverse_dispersion, 1);
    float sum = 0;
    for (int i = 0; i < draws; ++i) sum += RandomRange(min, max);
    return sum / float(draws);
}
int MathFuncs::NormalizedRandom(int min, int max, int inverse_dispersion) {
    return std::min(int(NormalizedRandom(float(min), float(max) + 1, inverse_dispersion)), max);
}
