#include "platform/ui/Flow.h"

namespace platform {
namespace {

bool IsEndless(float room) {
    return room >= endless / 2;
}

Rect Between(vec2 at, vec2 size) {
    return {at.x, at.y, size.x, size.y};
}

const Length& LengthAlong(const Widget& widget, int axis) {
    return axis == 0 ? widget.width : widget.height;
}

// Gives the size of a widget that fills the room, but not more than the widget's own limit.
float Filled(const Widget& widget, int axis, float room) {
    const float limit = axis == 0 ? widget.maxWidth : widget.maxHeight;
    return limit > 0 ? std::min(room, limit) : room;
}

vec2 Before(const Sides& sides) {
    return {sides.left, sides.top};
}

}  // namespace

Flow::Flow(const Widget& widget, vec2 room) {
    const Layout layout = widget.layout;
    if (layout == Layout::Row)
        LineUp(widget, room, 0);
    else if (layout == Layout::Column)
        LineUp(widget, room, 1);
    else if (layout == Layout::Grid)
        FillGrid(widget, room);
    PutAtAnchors(widget, room);
}

void Flow::LineUp(const Widget& widget, vec2 room, int along) {
    const int across = 1 - along;
    const float gap = widget.gap;
    float taken = 0, shares = 0;
    int count = 0;
    for (Widget* child : widget.children_) {
        if (child->floating) continue;
        const Sides& margin = child->margin;
        taken += margin.Size()[along] + (count++ > 0 ? gap : 0);
        const Length& length = LengthAlong(*child, along);
        vec2 size(0);
        if (length.kind == Length::Kind::Fill && !IsEndless(room[along]))
            shares += length.amount;
        else
            size = child->Measure(room - margin.Size());
        taken += size[along];
        items.push_back({child, Between(vec2(0), size)});
    }
    if (items.empty()) return;

    if (along == 0 && !IsEndless(room.x)) {
        float kept = 0;
        for (const Item& item : items)
            if (item.widget->keepsContent) kept += item.widget->Measure({endless, room.y}).x;
        const float beyond = taken + kept - room.x;
        if (beyond > 1) taken -= Squeeze(beyond, room);
    }

    // Divide the room that is left among the widgets that fill it.
    const float left = IsEndless(room[along]) ? 0 : std::max(room[along] - taken, 0.f);
    for (Item& item : items) {
        const Length& length = LengthAlong(*item.widget, along);
        if (length.kind != Length::Kind::Fill || IsEndless(room[along])) continue;
        vec2 inside = room - item.widget->margin->Size();
        inside[along] = left * length.amount / shares;
        vec2 size = item.widget->Measure(inside);
        size[along] =
            std::max(inside[along], (along == 0 ? item.widget->minWidth : item.widget->minHeight).Get());
        taken += size[along];
        item.box = Between(vec2(0), size);
    }
    for (const Item& item : items) {
        const vec2 size(item.box.width, item.box.height);
        this->size[across] = std::max(this->size[across], size[across] + item.widget->margin->Size()[across]);
    }
    this->size[along] = taken;

    const float rest = IsEndless(room[along]) || shares > 0 ? 0 : room[along] - taken;
    const float deep = IsEndless(room[across]) ? this->size[across] : room[across];
    const Spread spread = widget.spread;
    float at = spread == Spread::Centre ? rest / 2 : spread == Spread::End ? rest : 0;
    const float more =
        spread == Spread::Between && items.size() > 1 ? std::max(rest, 0.f) / float(items.size() - 1) : 0;
    Align align = widget.align;
    if (align == Align::Auto) align = along == 0 ? Align::Centre : Align::Stretch;
    for (Item& item : items) {
        const Sides& margin = item.widget->margin;
        vec2 size(item.box.width, item.box.height), place(0);
        const float free = deep - margin.Size()[across];
        const Length::Kind kind = LengthAlong(*item.widget, across).kind;
        if (kind == Length::Kind::Fill || (align == Align::Stretch && kind == Length::Kind::Content))
            size[across] = Filled(*item.widget, across, free);
        place[along] = at + Before(margin)[along];
        place[across] = Before(margin)[across];
        if (align == Align::Centre) place[across] += (free - size[across]) / 2;
        if (align == Align::End) place[across] += free - size[across];
        item.box = Between(place, size);
        at += size[along] + margin.Size()[along] + gap + more;
    }
}

// Makes the widgets of a row narrower that is longer than its room, as it may be in another language. First
// buttons and tags give up their blank sides, then the longest texts give way, by half at most. Returns by
// how much the row got shorter.
float Flow::Squeeze(float beyond, vec2 room) {
    std::vector<Item*> free;
    for (Item& item : items)
        if (item.widget->width->kind == Length::Kind::Content) free.push_back(&item);
    float spare = 0, won = 0;
    for (const Item* item : free) spare += item->widget->SpareWidth();
    for (Item* item : free) {
        if (spare <= 0) break;
        const float less = item->widget->SpareWidth() * std::min(beyond / spare, 1.f);
        item->box.width -= less;
        won += less;
    }
    std::ranges::sort(free, std::greater(), [](const Item* item) { return item->box.width; });
    for (Item* item : free) {
        const float before = item->box.width;
        if (won >= beyond || !item->widget->GivesWay()) continue;
        const vec2 size = item->widget->Measure({std::max(before - (beyond - won), before / 2), room.y});
        if (size.x >= before) continue;
        item->box = Between(vec2(0), size);
        won += before - size.x;
    }
    return won;
}

void Flow::FillGrid(const Widget& widget, vec2 room) {
    const float gap = widget.gap, rowGap = widget.rowGap < 0 ? widget.gap : widget.rowGap;
    vec2 cell(0);
    bool fills = false;
    for (Widget* child : widget.children_) {
        if (child->floating) continue;
        fills |= child->width->kind == Length::Kind::Fill;
        const vec2 size = child->Measure(room - child->margin->Size()) + child->margin->Size();
        cell = glm::max(cell, size);
        items.push_back({child, {}});
    }
    if (items.empty()) return;
    int columns = widget.columns;
    if (columns <= 0)
        columns =
            IsEndless(room.x) ? int(items.size()) : std::max(1, int((room.x + gap + .01f) / (cell.x + gap)));
    if (fills && !IsEndless(room.x)) cell.x = (room.x - gap * float(columns - 1)) / float(columns);

    float top = 0;
    for (std::size_t first = 0; first < items.size(); first += columns) {
        const std::size_t last = std::min(first + columns, items.size());
        float height = 0;
        for (std::size_t i = first; i < last; ++i) {
            Widget& child = *items[i].widget;
            const Sides& margin = child.margin;
            vec2 size = child.Measure({cell.x - margin.Size().x, room.y});
            if (child.width->kind == Length::Kind::Fill || child.width->kind == Length::Kind::Content)
                size.x = cell.x - margin.Size().x;
            items[i].box = Between(vec2(float(i - first) * (cell.x + gap), top) + Before(margin), size);
            height = std::max(height, size.y + margin.Size().y);
        }
        for (std::size_t i = first; i < last; ++i)
            if (items[i].widget->height->kind != Length::Kind::Pixels)
                items[i].box.height = height - items[i].widget->margin->Size().y;
        top += height + rowGap;
    }
    const int used = std::min(columns, int(items.size()));
    size = {cell.x * float(used) + gap * float(used - 1), top - rowGap};
}

void Flow::PutAtAnchors(const Widget& widget, vec2 room) {
    const bool isFree = widget.layout == Layout::Free;
    for (Widget* child : widget.children_) {
        if (!isFree && !child->floating) continue;
        const Sides& margin = child->margin;
        vec2 inside = room - margin.Size();
        vec2 own = child->Measure(child->onTop ? vec2(inside.x, endless) : inside), place = Before(margin);
        if (isFree && !child->floating) size = glm::max(size, own + margin.Size());
        const int anchor = int(child->anchor.Get());
        const int sides[2] = {anchor % 3, anchor / 3};
        for (const int axis : {0, 1}) {
            if (IsEndless(room[axis])) continue;
            if (LengthAlong(*child, axis).kind == Length::Kind::Fill)
                own[axis] = Filled(*child, axis, std::max(inside[axis], 0.f));
            if (sides[axis] == 1) place[axis] += (inside[axis] - own[axis]) / 2;
            if (sides[axis] == 2) place[axis] += inside[axis] - own[axis];
        }
        items.push_back({child, Between(place, own)});
    }
}

}  // namespace platform
