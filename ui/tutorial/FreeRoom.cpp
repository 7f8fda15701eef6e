#include "ui/tutorial/FreeRoom.h"

#include <algorithm>
#include <typeinfo>

#include "platform/scene/PartOf.h"
#include "platform/ui/Canvas.h"
#include "platform/ui/Control.h"
#include "platform/ui/Interface.h"
#include "platform/ui/widgets/Field.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Panel.h"
#include "platform/ui/widgets/Popup.h"

using namespace platform;

namespace {

constexpr int pointersAndTooltips = 900;    // the order of their canvases
constexpr float button = 1e4f;              // what it costs to cover one, however small
constexpr float largest = .4f, veil = .9f;  // of the screen: more is a background, or hides all below

float Overlap(const Rect& a, const Rect& b) {
    return std::max(std::min(a.Right(), b.Right()) - std::max(a.x, b.x), 0.f) *
           std::max(std::min(a.Bottom(), b.Bottom()) - std::max(a.y, b.y), 0.f);
}

// A label or a field is often as wide as its room, and its words aren't.
Rect WrittenPart(const Widget& widget) {
    constexpr float letter = .45f;  // of the height of a line
    const Rect box = widget.GetRect();
    const auto* const label = dynamic_cast<const Label*>(&widget);
    if (!label && !dynamic_cast<const Field*>(&widget)) return box;
    const float width = float(widget.ShownText().size()) * box.height * letter, free = box.width - width;
    if (free <= 0) return box;
    const float part = label ? float(int(label->textAlign.Get())) / 2 : 0;
    return {box.x + free * part, box.y, width, box.height};
}

// As a free shelf of the pantry: nothing to read or to press.
bool IsEmptyPlace(const Widget& widget) {
    return dynamic_cast<const Control*>(&widget) && !widget.IsUsable() && widget.ShownText().empty() &&
           widget.GetChildWidgets().empty();
}

}  // namespace

float FreeRoom::Covered(const Rect& place, std::initializer_list<const Widget*> spared) {
    const float screen = Interface::GetSize().x * Interface::GetSize().y;
    const auto isSpared = [&](const SceneObject& thing) {
        return std::ranges::any_of(spared, [&](const Widget* one) {
            return one && (IsPartOf(thing, one->GetObject()) || IsPartOf(one->GetObject(), thing));
        });
    };
    float covered = 0;
    for (Canvas* canvas : Interface::Canvases()) {
        if (!canvas->IsOnScreen() || canvas->order >= pointersAndTooltips) continue;
        for (const Widget* widget : canvas->GetPainted()) {
            const Rect box = widget->GetRect();
            const bool isPopup = dynamic_cast<const Popup*>(widget);
            if (isPopup || (widget->takesPointer && box.width * box.height > veil * screen))
                covered = 0;  // what lies below can't be used now
            const std::type_info& kind = typeid(*widget);
            if (kind == typeid(Widget) || kind == typeid(Panel) || kind == typeid(Canvas)) continue;
            const Rect used = WrittenPart(*widget);
            const float overlap = Overlap(used, place);
            if (overlap <= 0 || box.width * box.height > largest * screen || !widget->IsVisible()) continue;
            if (isSpared(widget->GetObject()) || IsEmptyPlace(*widget)) continue;
            covered += overlap;
            if (isPopup || dynamic_cast<const Control*>(widget))
                covered += button * overlap / (used.width * used.height);
        }
    }
    return covered;
}
