// Points that are counted up. What they are worth is only told when they are all there.
#pragma once
#include <string>
#include <string_view>

#include "platform/ui/widgets/Label.h"

// The best mark is "SS" in the keys of texts. Players see "S+", because the SS was a murderous organisation.
inline std::string ShownMark(std::string_view mark) {
    return std::string(mark == "SS" ? "S+" : mark);
}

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
