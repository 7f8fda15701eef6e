#include "platform/ui/widgets/VirtualList.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/ui/Flow.h"
#include "platform/ui/Focus.h"

namespace platform {

COMPONENT_FROM(VirtualList, ScrollView, row, rowHeight, rowColumns, fitsRows)

static bool HasFocus(const SceneObject& row) {
    const SceneObject* at = Focus::Get() ? &Focus::Get()->GetObject() : nullptr;
    while (at && at != &row) at = at->GetParent();
    return at;
}

void VirtualList::Show(int count, Fill fill) {
    count_ = std::max(count, 0);
    fill_ = std::move(fill);
    tops_.clear();
    for (int i = 0; fitsRows && i <= count_; ++i) tops_.push_back(float(i) * Step());
    Changed();
    GetCanvas();  // called for its layout, which tells how many rows fit and how far the list is scrolled
    Refresh();
}

void VirtualList::Refresh() {
    for (Row& row : rows_)
        if (row.object && row.index >= 0 && row.index < count_)
            fill_(row.index, *row.object);  // filled anew instead of replaced, so that it keeps the focus
        else
            row.index = -1;
    Update();
}

SceneObject* VirtualList::GetRow(int index) const {
    for (const Row& row : rows_)
        if (row.index == index) return row.object.Get();
    return nullptr;
}

float VirtualList::TopOf(int line) const {
    return tops_.empty() ? float(line) * Step() : tops_[std::size_t(std::min(line, count_))];
}

int VirtualList::LineAt(float place) const {
    if (tops_.empty()) return int(place / Step());
    return std::max(int(std::ranges::upper_bound(tops_, place) - tops_.begin()) - 1, 0);
}

void VirtualList::ScrollToRow(int index, float seconds) {
    GetCanvas();
    const float top = TopOf(index / std::max(rowColumns.Get(), 1));
    const bool isOnFirstPage = top + rowHeight <= window_;
    ScrollTo(isOnFirstPage ? 0 : top - (window_ - rowHeight) / 2, seconds);
}

void VirtualList::Update() {
    ScrollView::Update();
    if (window_ <= 0 || !fill_ || row.empty()) return;
    const int columns = std::max(rowColumns.Get(), 1);
    const int first = std::max(LineAt(GetPlace()) - 1, 0) * columns;
    const int last = std::min((LineAt(GetPlace() + window_) + 2) * columns, count_);
    std::erase_if(rows_, [](const Row& one) { return !one.object; });
    bool moved = false;
    for (int index = first; index < last; ++index) {
        if (GetRow(index)) continue;
        const auto free = std::find_if(rows_.begin(), rows_.end(), [&](const Row& one) {
            return one.index < first || one.index >= last;
        });
        Row* used = free != rows_.end() ? &*free : nullptr;
        if (!used) used = &rows_.emplace_back(Row{World::Get().Instantiate(row, &GetObject()), -1});
        // Take the focus away from the row, because the row will show another entry.
        if (used->index >= 0 && HasFocus(*used->object)) Focus::Set(nullptr);
        used->index = index;
        used->object->SetActive(true);
        fill_(index, *used->object);
        moved = true;
    }
    for (Row& one : rows_)
        if (one.index < first || one.index >= last) {
            one.object->SetActive(false);
            one.index = -1;  // free for another entry
        }
    if (moved) Changed();
}

// Corrects the places of the rows below each row whose height has changed.
void VirtualList::FitRows(float width) {
    if (tops_.empty()) return;
    for (const Flow::Item& item : Flow(*this, {width, endless}).items) {
        const auto row = std::ranges::find(rows_, &item.widget->GetObject(),
                                           [](const Row& one) { return one.object.Get(); });
        if (row == rows_.end() || row->index < 0 || row->index >= count_) continue;
        const auto at = std::size_t(row->index);
        const float more = std::ceil(item.box.height) + gap - (tops_[at + 1] - tops_[at]);
        if (more == 0) continue;
        for (std::size_t below = at + 1; below < tops_.size(); ++below) tops_[below] += more;
    }
}

void VirtualList::ArrangeChildren(const Rect& box) {
    const int columns = std::max(rowColumns.Get(), 1), lines = (count_ + columns - 1) / columns;
    const Rect inside = padding->Inside(box);
    const float width = (inside.width - gap * float(columns - 1)) / float(columns);
    FitRows(width);
    window_ = box.height;
    content_ = std::max(TopOf(lines) - gap, 0.f) + padding->Size().y;
    for (const Row& row : rows_)
        if (Widget* widget = row.object ? row.object->GetComponent<Widget>() : nullptr;
            widget && row.index >= 0)
            PlaceChild(*widget, {inside.x + float(row.index % columns) * (width + gap),
                                 inside.y + TopOf(row.index / columns), width,
                                 TopOf(row.index / columns + 1) - TopOf(row.index / columns) - gap});
    HoldPlace();
}

}  // namespace platform
