#include "services/utilities/MathFuncs.h"

#include "platform/core/Unbuilt.h"

bool MathFuncs::CheckProbability(int prob) {
    return UNBUILT;
}
int MathFuncs::RandomRange(int min, int max) {
    return UNBUILT;
}
float MathFuncs::RandomRange(float min, float max) {
    return UNBUILT;
}
float MathFuncs::NormalizedRandom(float min, float max, int inverse_dispersion) {
    return UNBUILT;
}
int MathFuncs::NormalizedRandom(int min, int max, int inverse_dispersion) {
    return UNBUILT;
}
std::string MathFuncs::toTitleCase(std::string_view value) {
    return UNBUILT;
}
std::string MathFuncs::stringArrayInit(int val, int count) {
    return UNBUILT;
}
int MathFuncs::stringArrayGet(std::string_view array, int index) {
    return UNBUILT;
}
std::string MathFuncs::stringArraySet(std::string_view array, int index, int val) {
    return UNBUILT;
}
