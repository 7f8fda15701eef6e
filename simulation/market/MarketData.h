// How big the markets are, what they pay, and where the segments of an audience stand on each scale.
#pragma once
#include <array>

#include "simulation/market/MarketLanguages.h"

struct TargetPublic {  // 0 to 1 each
    float serious_humour, knowledge_entertainment, age, sex;
};

struct MarketData {
    using MarketLanguages = ::MarketLanguages;

    static constexpr std::array<float, 3> PotentialAudience{800, 550, 1500};  // ten thousands of subscribers
    static constexpr std::array<float, 3> MarketCPM{1.6f, 1.4f, 1.2f};
    static constexpr std::array<float, 5> reference_values{0.1f, 0.3f, 0.5f, 0.7f, 0.9f};
    static constexpr TargetPublic market_weight{0.7f, 0.7f, 0.3f, 0.55f};
    static constexpr std::array<TargetPublic, 5> cpm_weight{{{0.9f, 0.7f, 0.2f, 0.4f},
                                                             {0.8f, 0.6f, 0.4f, 0.5f},
                                                             {0.6f, 0.5f, 0.6f, 0.6f},
                                                             {0.4f, 0.6f, 0.8f, 0.7f},
                                                             {0.3f, 0.7f, 1.0f, 0.9f}}};
    static constexpr float ViewsFactor = 0.0005f, OrganicViewsFactor = 0.002f, SuscriptionPerViewFactor = 50;

    static int getReferenceSegment(float value);  // of a position from 0 to 1
};
