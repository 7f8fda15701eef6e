// Points that are counted up. What they are worth is only told when they are all there.
#pragma once
#include "platform/ui/widgets/Label.h"

inline void ShowCountedScore(platform::Label& points, double score, std::string (*format)(double),
                             platform::Widget& medal, platform::Widget& verdict) {
    constexpr float counting = 1.2f, appearing = .6f;
    medal.scale = 0;
    verdict.alpha = 0;
    points.CountTo(score, format, counting);
    points.CallLater(counting, [&medal, &verdict] {
        medal.ScaleTo(1, appearing);
        verdict.FadeTo(1, appearing);
    });
}
