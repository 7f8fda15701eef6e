#include "services/utilities/UtilsColor.h"

#include <cmath>

#include "platform/ui/widgets/Label.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"

using namespace platform;

void UtilsColor::RGBToHSV(Colour rgbColor, float& H, float& S, float& V) {
    const auto [r, g, b, a] = rgbColor;
    const auto measure = [&](float offset, float most, float one, float two) {
        V = most;
        const float least = std::min(one, two), range = most - least;
        S = most == 0 ? 0 : range / most;
        H = most == 0 ? 0 : ((range == 0 ? one - two : (one - two) / range) + offset) / 6;
        if (H < 0) H += 1;
    };
    if (b > g && b > r)
        measure(4, b, r, g);
    else if (g > r)
        measure(2, g, b, r);
    else
        measure(0, r, g, b);
}

Colour UtilsColor::HSVToRGB(float H, float S, float V) {
    const auto colour = [](float r, float g, float b) {
        return Colour{std::clamp(r, 0.f, 1.f), std::clamp(g, 0.f, 1.f), std::clamp(b, 0.f, 1.f), 1};
    };
    if (S == 0) return colour(V, V, V);
    if (V == 0) return colour(0, 0, 0);
    const float sector = std::floor(H * 6), f = H * 6 - sector;
    const float p = V * (1 - S), q = V * (1 - S * f), t = V * (1 - S * (1 - f));
    switch (int(sector)) {
        case 0:
        case 6:
            return colour(V, t, p);
        case 1:
            return colour(q, V, p);
        case 2:
            return colour(p, V, t);
        case 3:
            return colour(p, q, V);
        case 4:
            return colour(t, p, V);
        case -1:
        case 5:
            return colour(V, p, q);
        default:
            return colour(0, 0, 0);
    }
}

void UtilsColor::SetPriceAndColor(Label& textPrice, float price) {
    textPrice.text = LocaleManager::formatMoney(price, 0);
    const Ref<Engine> engine = Engine::Get();
    textPrice.tone = engine && engine->Money() < price ? Style::bad : Style::good;
}
