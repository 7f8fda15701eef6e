#include "simulation/market/MarketData.h"

#include <algorithm>

int MarketData::getReferenceSegment(float value) {
    return std::min(int(std::clamp(value, 0.0f, 1.0f) * 10) / 2, 4);
}
