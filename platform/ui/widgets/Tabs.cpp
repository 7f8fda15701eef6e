/*
 * Lets one tab of a row or rail be chosen and shows the page that belongs to it. A click on a tab
 * or a call of Step ends in Pick, which stores the index and raises the event. The pages follow
 * later, in Update, which compares the index with the page last shown and so also notices when
 * code sets chosen directly. Tabs don't know their own index; they ask their Tabs for it.
 */
#include "platform/ui/widgets/Tabs.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/draw/Painter.h"

namespace platform {

COMPONENT_FROM(Tab, Control, text, icon, isLocked, markWidth)
COMPONENT_FROM(Tabs, Widget, chosen, pages)

namespace {
constexpr float side = 18, leastSide = 8, between = 8, sign = 18, row = 40, railRow = 54;
}

// ---------------------------------------------------------------- Tab

void Tab::OnClicked() {
    Tabs* tabs = GetObject().FindComponentAbove<Tabs>();
    if (tabs && !isLocked) tabs->Pick(tabs->IndexOf(*this));
}

vec2 Tab::MeasureContent(vec2 room) {
    // Paint uses this block as it is set here, so a changed text shows only after measuring.
    block_.Set(
        text,
        {.size = 17, .bold = !isLocked && !IsDisabled(), .wraps = false, .smallest = Style::smallestText});
    const Tabs* tabs = GetObject().FindComponentAbove<Tabs>();
    return {2 * side + SignWidth() + std::ceil(block_.Fit(endless).x),
            tabs && tabs->layout == Layout::Column ? railRow : row};
}

float Tab::SpareWidth() const {
    // The sides can shrink from 18 to 8 each, so a tab can give up 20 before its text has to.
    return 2 * (side - leastSide);
}

float Tab::SignWidth() const {
    return isLocked || !icon->empty() ? sign + between : 0;
}

void Tab::Paint(Painter& painter, const Rect& box) {
    using namespace Style;
    const Tabs* tabs = GetObject().FindComponentAbove<Tabs>();
    const bool isOn = tabs && tabs->IndexOf(*this) == tabs->chosen, isOff = isLocked || IsDisabled();
    if (isOn) {
        painter.Shadow(box, 14, rest);
        painter.Box(box, 14, Style::accent);
    } else if (!isOff) {
        painter.Box(box, 14, white.Alpha(.7f * HoverAmount()));
    }
    const Tone tone = isOn ? white : isOff ? dim : ink;
    // A text that is too long takes the blank sides first.
    const float room = box.width - SignWidth();
    // The text gets what is left after the sign, the mark and the two smallest sides. For a width
    // of 100, a text of 64 and no sign, 36 is free and the left side is 18; a mark of 20 lowers it
    // to 36 - 20 - 8 = 8.
    const float free = room - block_.Fit(room - markWidth - 2 * leastSide).x;
    float left = std::min(std::clamp(free / 2, leastSide, side), free - markWidth - leastSide);
    if (const std::string_view shown = isLocked ? std::string_view("lock") : std::string_view(icon.Get());
        !shown.empty()) {
        painter.Icon(shown, {left + sign / 2, box.Centre().y}, sign, tone);
        left += SignWidth();
    }
    painter.TextInMiddle(block_, {left, box.y, box.width, box.height}, tone);
}

// ---------------------------------------------------------------- Tabs

Tabs::Tabs() {
    layout = Layout::Row;
    gap = 4;
    padding = 4;
}

int Tabs::IndexOf(const Tab& tab) const {
    // Only children with a Tab count, so anything else in the row doesn't shift the indices.
    int index = 0;
    for (const auto& child : GetObject().GetChildren())
        if (const Tab* one = child->GetComponent<Tab>()) {
            if (one == &tab) return index;
            ++index;
        }
    return -1;
}

void Tabs::Pick(int index) {
    if (index == chosen) return;
    chosen = index;
    picked.Raise(index);
}

void Tabs::Step(int by) {
    std::vector<Tab*> tabs;
    for (const auto& child : GetObject().GetChildren())
        if (Tab* one = child->GetComponent<Tab>()) tabs.push_back(one);
    const int count = int(tabs.size());
    for (int i = 1; i <= count; ++i) {
        // Adding count makes a negative remainder positive: from 0 one step back among three tabs
        // gives -1, then 2. The last round arrives at the chosen tab again, where Pick does
        // nothing.
        const int index = ((chosen + by * i) % count + count) % count;
        if (!tabs[index]->isLocked && tabs[index]->interactable && tabs[index]->IsActive())
            return Pick(index);
    }
}

void Tabs::Update() {
    // shownPage_ starts at -1, so the first Update sets the pages for tab 0 too.
    if (shownPage_ == chosen || !pages) return;
    shownPage_ = chosen;
    for (const auto& page : pages->GetChildren()) page->SetActive(page->GetIndex() == shownPage_);
}

void Tabs::Paint(Painter& painter, const Rect& box) {
    painter.Box(box, 18, Style::flat);
}

}  // namespace platform
