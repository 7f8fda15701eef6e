#include "platform/ui/widgets/VirtualList.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"

namespace platform {

COMPONENT_FROM(VirtualList, ScrollView, row, rowHeight, rowColumns)

void VirtualList::Show(int count, Fill fill) {
    count_ = std::max(count, 0);
    fill_ = std::move(fill);
    Changed();
    GetCanvas();  // lays it out: how many rows fit, and where are we now?
    Refresh();
}

void VirtualList::Refresh() {
    for (Row& row : rows_) row.index = -1;
    Update();
}

SceneObject* VirtualList::GetRow(int index) const {
    for (const Row& row : rows_)
        if (row.index == index) return row.object.Get();
    return nullptr;
}

void VirtualList::ScrollToRow(int index, float seconds) {
    GetCanvas();
    ScrollTo(float(index / std::max(rowColumns.Get(), 1)) * Step() - (window_ - rowHeight) / 2, seconds);
}

void VirtualList::Update() {
    ScrollView::Update();
    if (window_ <= 0 || !fill_ || row.empty()) return;
    const int columns = std::max(rowColumns.Get(), 1);
    const int first = std::max(int(GetPlace() / Step()) - 1, 0) * columns;
    const int last = std::min((int((GetPlace() + window_) / Step()) + 2) * columns, count_);
    std::erase_if(rows_, [](const Row& one) { return !one.object; });
    bool moved = false;
    for (int index = first; index < last; ++index) {
        if (GetRow(index)) continue;
        const auto free = std::find_if(rows_.begin(), rows_.end(), [&](const Row& one) {
            return one.index < first || one.index >= last;
        });
        Row* used = free != rows_.end() ? &*free : nullptr;
        if (!used) used = &rows_.emplace_back(Row{World::Get().Instantiate(row, &GetObject()), -1});
        used->index = index;
        used->object->SetActive(true);
        fill_(index, *used->object);
        moved = true;
    }
    for (const Row& one : rows_)
        if (one.index < first || one.index >= last) one.object->SetActive(false);
    if (moved) Changed();
}

void VirtualList::ArrangeChildren(const Rect& box) {
    const int columns = std::max(rowColumns.Get(), 1), lines = (count_ + columns - 1) / columns;
    const Rect inside = padding->Inside(box);
    const float width = (inside.width - gap * float(columns - 1)) / float(columns);
    window_ = box.height;
    content_ = std::max(float(lines) * Step() - gap, 0.f) + padding->Size().y;
    for (const Row& row : rows_)
        if (Widget* widget = row.object ? row.object->GetComponent<Widget>() : nullptr;
            widget && row.index >= 0)
            PlaceChild(*widget, {inside.x + float(row.index % columns) * (width + gap),
                                 inside.y + float(row.index / columns) * Step(), width, rowHeight});
    HoldPlace();
}

}  // namespace platform
