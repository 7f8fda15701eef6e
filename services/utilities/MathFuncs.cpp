#include "services/utilities/MathFuncs.h"

#include <stdexcept>

#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "services/texts/Letters.h"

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

std::string MathFuncs::toTitleCase(std::string_view value) {
    return Letters::Title(value);
}

std::string MathFuncs::stringArrayInit(int val, int count) {
    std::string text;
    for (int i = 0; i < count; ++i) text += platform::Join(i ? "," : "", val);
    return text;
}

int MathFuncs::stringArrayGet(std::string_view array, int index) {
    const std::vector<std::string_view> parts = platform::Split(array, ',');
    if (index < 0 || std::size_t(index) >= parts.size()) return 0;
    return int(platform::ToWhole(parts[std::size_t(index)]).value_or(0));
}

std::string MathFuncs::stringArraySet(std::string_view array, int index, int val) {
    std::string text;
    int at = 0;
    for (const std::string_view part : platform::Split(array, ',')) {
        if (at) text += ',';
        text += at++ == index ? platform::ToText(std::int64_t(val)) : std::string(part);
    }
    return text;
}
