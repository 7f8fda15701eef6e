#include "ui/tutorial/FreeRoom.h"

#include <algorithm>
#include <typeinfo>

#include "platform/core/Letters.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/PartOf.h"
#include "platform/ui/Canvas.h"
#include "platform/ui/Control.h"
#include "platform/ui/Interface.h"
#include "platform/ui/draw/LineBreaks.h"
#include "platform/ui/widgets/Field.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Panel.h"
#include "platform/ui/widgets/Popup.h"
#include "platform/ui/widgets/ScrollView.h"

using namespace platform;

COMPONENT(FillsAgain)

namespace {

constexpr int pointersAndTooltips = 900;  // the lowest order of their canvases
constexpr float button = 1e4f;            // the cost of covering a button, whatever its size
constexpr float ground = .1f;             // the cost of covering a square pixel of a panel
// Sizes as parts of the screen. Widgets larger than `largest` and panels larger than `largestPanel` are
// backgrounds. A widget larger than `veil` that stops clicks covers everything behind it.
constexpr float largest = .4f, largestPanel = .6f, veil = .9f;

float Overlap(const Rect& a, const Rect& b) {
    return std::max(std::min(a.Right(), b.Right()) - std::max(a.x, b.x), 0.f) *
           std::max(std::min(a.Bottom(), b.Bottom()) - std::max(a.y, b.y), 0.f);
}

// Counts letters by their width: a Japanese or Chinese sign is as wide as two.
std::size_t CountByWidth(std::string_view text) {
    std::size_t count = 0;
    for (std::size_t at = 0; at < text.size();) count += Letters::Next(text, at) < firstAsianSign ? 1 : 2;
    return count;
}

// The part of a label or a field that its text fills, because the widget is often wider.
Rect WrittenPart(const Widget& widget) {
    constexpr float letter = .45f;  // a letter's width, as a part of the line's height
    const Rect box = widget.GetRect();
    const auto* const label = dynamic_cast<const Label*>(&widget);
    if (!label && !dynamic_cast<const Field*>(&widget)) return box;
    const float width = float(CountByWidth(widget.ShownText())) * box.height * letter,
                free = box.width - width;
    if (free <= 0) return box;
    const float part = label ? float(int(label->textAlign.Get())) / 2 : 0;
    return {box.x + free * part, box.y, width, box.height};
}

// Whether a control has nothing to read or to press.
bool IsEmptyPlace(const Widget& widget) {
    return dynamic_cast<const Control*>(&widget) && !widget.IsUsable() && widget.ShownText().empty() &&
           widget.GetChildWidgets().empty();
}

// Whether the player can still see what is behind this widget.
bool IsSeenThrough(const Widget& widget) {
    const auto* const panel = dynamic_cast<const Panel*>(&widget);
    return dynamic_cast<const Popup*>(&widget) || (panel && panel->fill->colour.a < 1);
}

// Whether a panel is an empty slot, with nothing in it.
bool IsEmptySlot(const Widget& widget) {
    return typeid(widget) == typeid(Panel) && widget.GetChildWidgets().empty();
}

}  // namespace

FreeRoom::FreeRoom(std::initializer_list<const Widget*> spared) {
    const float screen = Interface::GetSize().x * Interface::GetSize().y;
    const auto isSpared = [&](const SceneObject& thing) {
        return std::ranges::any_of(spared, [&](const Widget* one) {
            return one && (IsPartOf(thing, one->GetObject()) || IsPartOf(one->GetObject(), thing));
        });
    };
    for (Canvas* canvas : Interface::Canvases()) {
        if (!canvas->IsOnScreen() || canvas->order >= pointersAndTooltips) continue;
        for (const Widget* widget : canvas->GetPainted()) {
            const Rect box = widget->GetRect();
            const float size = box.width * box.height;
            const bool isPopup = dynamic_cast<const Popup*>(widget);
            if (isPopup || (widget->takesPointer && size > veil * screen)) {
                if (IsSeenThrough(*widget))
                    for (const Thing& thing : things_) grounds_.push_back({thing.place, ground});
                else
                    grounds_.clear();
                things_.clear();
            }
            if (widget->GetObject().GetComponent<FillsAgain>()) Take(box);
            const std::type_info& kind = typeid(*widget);
            if (kind == typeid(Widget) || kind == typeid(Canvas) || kind == typeid(ScrollView)) continue;
            if (size > (kind == typeid(Panel) ? largestPanel : largest) * screen) continue;
            if (!widget->IsVisible() || isSpared(widget->GetObject()) || IsEmptyPlace(*widget)) continue;
            const Rect used = WrittenPart(*widget);
            const bool isGround = kind == typeid(Panel) && !IsEmptySlot(*widget);
            const bool isPressed = isPopup || dynamic_cast<const Control*>(widget);
            const float more = isPressed ? button / std::max(used.width * used.height, 1.f) : 0;
            (isGround ? grounds_ : things_).push_back({used, isGround ? ground : 1 + more});
        }
    }
}

void FreeRoom::Take(const Rect& place) {
    things_.push_back({place, 1 + button / std::max(place.width * place.height, 1.f)});
}

float FreeRoom::Cost(const std::vector<Thing>& things, const Rect& place, float enough) {
    float cost = 0;
    for (const Thing& thing : things)
        if ((cost += thing.weight * Overlap(thing.place, place)) > enough) break;
    return cost;
}

float FreeRoom::Covered(const Rect& place) const {
    return Cost(things_, place, endless);
}

FreeRoom::Place FreeRoom::Nearest(vec2 size, vec2 wish) const {
    constexpr float step = 8, gap = 6, perPixelAway = .01f;
    const vec2 last = Interface::GetSize() - size - step;
    Place best{wish, 0};
    float least = endless;
    const auto consider = [&](vec2 corner) {
        const Rect place = Rect{corner.x, corner.y, size.x, size.y}.Grown(gap);
        float cost = glm::distance(corner, wish) * perPixelAway;
        if (cost < least) cost += Cost(things_, place, least);
        if (cost < least) cost += Cost(grounds_, place, least);
        if (cost < least) least = cost, best.corner = corner;
    };
    consider(wish);
    for (float y = step; y <= last.y; y += step)
        for (float x = step; x <= last.x; x += step) consider({x, y});
    const Rect place{best.corner.x, best.corner.y, size.x, size.y};
    best.covered = Covered(place) + Cost(grounds_, place, endless);
    return best;
}
