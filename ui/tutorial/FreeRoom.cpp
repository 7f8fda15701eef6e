#include "ui/tutorial/FreeRoom.h"

#include <algorithm>
#include <typeinfo>

#include "platform/scene/SceneObject.h"
#include "platform/ui/Canvas.h"
#include "platform/ui/Control.h"
#include "platform/ui/Interface.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Panel.h"
#include "platform/ui/widgets/Popup.h"
#include "ui/tutorial/UITutorial.h"

using namespace platform;

namespace {

constexpr int pointersAndTooltips = 900;  // the order of their canvases
constexpr float weightOfControls = 4;
constexpr float largest = .4f, veil = .9f;  // of the screen: more is a background, or hides all below

float Overlap(const Rect& a, const Rect& b) {
    return std::max(std::min(a.Right(), b.Right()) - std::max(a.x, b.x), 0.f) *
           std::max(std::min(a.Bottom(), b.Bottom()) - std::max(a.y, b.y), 0.f);
}
bool IsIn(const Rect& part, const Rect& whole) {
    return part.x >= whole.x && part.y >= whole.y && part.Right() <= whole.Right() &&
           part.Bottom() <= whole.Bottom();
}

// A label is often as wide as its room, and its words aren't.
Rect WrittenPart(const Label& label, Rect box) {
    constexpr float letter = .45f;  // of the height of a line
    const float width = float(label.text->size()) * box.height * letter, free = box.width - width;
    if (free <= 0) return box;
    const float part = float(int(label.textAlign.Get())) / 2;
    return {box.x + free * part, box.y, width, box.height};
}

}  // namespace

float FreeRoom::Covered(const Rect& place, const Widget* spared) {
    const float screen = Interface::GetSize().x * Interface::GetSize().y;
    const Rect sparedBox = spared ? spared->GetRect() : Rect();
    float covered = 0;
    for (const Canvas* canvas : Interface::Canvases()) {
        if (!canvas->IsOnScreen() || canvas->order >= pointersAndTooltips ||
            canvas->GetObject().GetComponent<UITutorial>())
            continue;
        for (const Widget* widget : canvas->GetPainted()) {
            const Rect box = widget->GetRect();
            const bool isPopup = dynamic_cast<const Popup*>(widget);
            if (isPopup || (widget->takesPointer && box.width * box.height > veil * screen))
                covered = 0;  // what lies below can't be used now
            const std::type_info& kind = typeid(*widget);
            if (kind == typeid(Widget) || kind == typeid(Panel) || kind == typeid(Canvas)) continue;
            const auto* const label = dynamic_cast<const Label*>(widget);
            const float overlap = Overlap(label ? WrittenPart(*label, box) : box, place);
            if (overlap <= 0 || box.width * box.height > largest * screen || !widget->IsVisible()) continue;
            if (spared && (IsIn(sparedBox, box) || IsIn(box, sparedBox))) continue;
            covered += overlap * (isPopup || dynamic_cast<const Control*>(widget) ? weightOfControls : 1);
        }
    }
    return covered;
}
