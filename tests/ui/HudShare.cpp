#include "tests/ui/HudShare.h"

#include <algorithm>
#include <typeinfo>
#include <vector>

#include "platform/scene/SceneObject.h"
#include "platform/ui/Canvas.h"
#include "platform/ui/Interface.h"

using namespace platform;

float HudShare() {
    constexpr int cell = 4;  // design pixels
    const ivec2 size = ivec2(Interface::GetSize()) / cell;
    std::vector<bool> isCovered(std::size_t(size.x * size.y));
    for (Canvas* canvas : Interface::Canvases()) {
        if (canvas->GetObject().name != "HUD" && canvas->GetObject().name != "Notifications") continue;
        for (const Widget* widget : canvas->GetPainted()) {
            const bool isOnlyLayout = typeid(*widget) == typeid(Widget) || widget == canvas;
            if (isOnlyLayout || !widget->IsVisible()) continue;
            const Rect box = widget->GetRect();
            const auto inside = [](float at, int most) { return std::clamp(int(at / cell + .5f), 0, most); };
            for (int y = inside(box.y, size.y); y < inside(box.Bottom(), size.y); ++y)
                std::fill_n(isCovered.begin() + y * size.x + inside(box.x, size.x),
                            inside(box.Right(), size.x) - inside(box.x, size.x), true);
        }
    }
    return float(std::ranges::count(isCovered, true)) / float(isCovered.size());
}
