/*
 * Shows a series as a line squeezed into the plot, or as bars of fixed width that scroll. Show
 * replaces the series, its scale and the choice; after that, pointer, wheel, drag and keys end in
 * Choose or Slide, which keep the chosen bar and the visible part together. The scroll position is
 * hiddenAtEnd_, counted back from the newest bar, and FirstBar turns it into an index. Plot and
 * visible bars are worked out from the current size each time, so a resize needs no update here.
 */
#include "platform/ui/widgets/Chart.h"

#include <algorithm>
#include <cmath>

#include "platform/input/Input.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/PointerEvent.h"
#include "platform/ui/Interface.h"
#include "platform/ui/draw/Painter.h"
#include "platform/ui/draw/TextBlock.h"

namespace platform {

COMPONENT_FROM(Chart, Control, kind, fill)

namespace {

constexpr float beside = 60, below = 26, above = 10, after = 8;  // room around the plot
constexpr float barStep = 36, barWidth = 24, lineStep = 3, nameStep = 108;
constexpr float leastTop = 10;

TextBlock AxisText(const std::string& text) {
    TextBlock block;
    block.Set(text, {.size = 15, .wraps = false});
    block.Fit(endless);
    return block;
}

}  // namespace

// Takes the smallest step of 1, 2, 5 or 10 times a power of ten that covers the top in at most
// five steps. For 130 the least step is 26 and the power 10, so the step is 50 and three of them
// reach 150. Values below 10 get an axis up to 10, which also keeps the logarithm and HeightOf's
// division away from zero.
Chart::Scale Chart::Scale::For(float highest) {
    const double top = std::max(highest, leastTop), least = top / 5;
    const double power = std::pow(10, std::floor(std::log10(least)));
    double step = power;
    for (const double factor : {2, 5, 10})
        if (step < least) step = power * factor;
    return {float(step), int(std::ceil(top / step))};
}

void Chart::Show(Series series) {
    series_ = std::move(series);
    scale_ = Scale::For(series_.values.empty() ? 0 : std::ranges::max(series_.values));
    hiddenAtEnd_ = 0;
    // With no bar chosen, the Choose below raises picked even if the new series is as long as the
    // old one.
    chosen_ = -1;
    Changed(false);
    if (kind == ChartKind::Bars) Choose(Count() - 1);
}

// ---------------------------------------------------------------- Places of bars and points

Rect Chart::PlotIn(vec2 size) {
    return {beside, above, std::max(size.x - beside - after, 1.f), std::max(size.y - above - below, 1.f)};
}

// At least one, so that the clamps in Choose and Slide keep their limits in order. A chart 320
// wide has a plot of 252 and room for 7 bars.
int Chart::BarsIn(const Rect& plot) {
    return std::max(int(plot.width / barStep), 1);
}

// Stops at 0 when all bars fit; they then start at the left edge.
int Chart::FirstBar(const Rect& plot) const {
    return std::max(Count() - BarsIn(plot) - int(hiddenAtEnd_), 0);
}

// Gives a y that grows downwards, not a length. Negative values count as 0, and the index must be
// valid.
float Chart::HeightOf(int index, const Rect& plot) const {
    return plot.Bottom() - plot.height * std::max(series_.values[std::size_t(index)], 0.f) / scale_.Top();
}

// ---------------------------------------------------------------- Choosing and scrolling

void Chart::Choose(int index) {
    if (Count() == 0) return;
    index = std::clamp(index, 0, Count() - 1);
    const int later = Count() - 1 - index;
    // Scrolls just far enough. Of 30 bars with 7 in view at the end, choosing 20 leaves 9 later
    // ones, so 3 to 9 must be hidden: it becomes 3, and 20 is the leftmost bar.
    if (later > 0 || hiddenAtEnd_ > 0)
        hiddenAtEnd_ = std::clamp(hiddenAtEnd_, float(later - BarsIn(PlotIn(GetSize())) + 1), float(later));
    // The scroll position is set by now, but picked is raised only for another bar.
    if (std::exchange(chosen_, index) == index) return;
    Changed(false);
    picked.Raise(index);
}

// Positive goes to newer bars. A chosen bar that would leave the view is swapped for the nearest
// visible one, so scrolling can raise picked too.
void Chart::Slide(float bars) {
    const Rect plot = PlotIn(GetSize());
    hiddenAtEnd_ = std::clamp(hiddenAtEnd_ - bars, 0.f, float(std::max(Count() - BarsIn(plot), 0)));
    Changed(false);
    Choose(std::clamp(chosen_, FirstBar(plot), FirstBar(plot) + BarsIn(plot) - 1));
}

void Chart::TurnPage(int by) {
    Slide(float(by * BarsIn(PlotIn(GetSize()))));
}

bool Chart::CanTurnPage(int by) const {
    return by > 0 ? hiddenAtEnd_ > 0 : FirstBar(PlotIn(GetSize())) > 0;
}

void Chart::ChooseAt(vec2 pixels) {
    const Rect plot = PlotIn(GetSize());
    // Rounded down, not cut: a cast alone would turn -.5 into 0, and the pointer just left of the
    // plot would hit the first bar.
    const int bar = int(std::floor((ToLocal(pixels).x - plot.x) / barStep));
    if (kind == ChartKind::Bars && bar >= 0 && bar < BarsIn(plot)) Choose(FirstBar(plot) + bar);
}

void Chart::Update() {
    // Only a moving pointer chooses, so one that merely rests on the chart doesn't undo a choice
    // made with keys.
    if (IsHovered() && Input::PointerMovement() != vec2(0)) ChooseAt(Input::PointerPosition());
}

bool Chart::OnMove(Direction direction) {
    const int next = chosen_ + (direction == Direction::Right) - (direction == Direction::Left);
    // Up and down, or a step beyond either end, change nothing and give false.
    if (next == chosen_ || next < 0 || next >= Count()) return false;
    Choose(next);
    return true;
}

void Chart::OnPointerDown(PointerEvent& event) {
    Control::OnPointerDown(event);
    ChooseAt(event.position);
}

void Chart::OnScroll(PointerEvent& event) {
    if (kind != ChartKind::Bars) return;
    event.used = true;
    // Three bars for each unit of the wheel, upwards to older ones; sideways scrolling counts only
    // when there is none upright.
    Slide(3 * (event.scroll.y != 0 ? -event.scroll.y : event.scroll.x));
}

void Chart::OnBeginDrag(PointerEvent& event) {
    event.used = kind == ChartKind::Bars;
}

void Chart::OnDrag(PointerEvent& event) {
    // Negated, so the bars go along with the pointer: 72 units to the right, after the scale is
    // taken out, bring in two older bars.
    Slide(-event.movement.x / Interface::GetScale() / barStep);
}

// ---------------------------------------------------------------- Painting

void Chart::Paint(Painter& painter, const Rect& box) {
    const Rect plot = PlotIn({box.width, box.height});
    PaintAxes(painter, plot);
    if (Count() == 0) return;
    if (kind == ChartKind::Line)
        PaintLine(painter, plot);
    else
        PaintBars(painter, plot);
}

void Chart::PaintAxes(Painter& painter, const Rect& plot) const {
    for (int i = 0; i <= scale_.steps; ++i) {
        const float y = plot.Bottom() - plot.height * float(i) / float(scale_.steps);
        painter.Box({plot.x, y - 1, plot.width, 2}, 0, i == 0 ? Style::lip : Style::line.Alpha(.6f));
        // valueText may be left out, and the lines stay without numbers. nameOf isn't tested, so a
        // series with values needs it.
        if (!series_.valueText) continue;
        const TextBlock text = AxisText(series_.valueText(scale_.step * float(i)));
        painter.Text(text, {plot.x - 8 - text.GetSize().x, y - text.GetSize().y / 2}, Style::dim);
    }
    painter.Box({plot.x - 1, plot.y, 2, plot.height}, 0, Style::lip);
}

void Chart::PaintName(Painter& painter, const Rect& plot, int index, float x) const {
    const TextBlock text = AxisText(series_.nameOf(index));
    const float wide = text.GetSize().x;
    painter.Box({x - 1, plot.Bottom(), 2, 5}, 0, Style::lip);
    // Centred below its bar or point, but pushed left where it would run over the chart's right
    // edge.
    painter.Text(text, {std::min(x - wide / 2, plot.Right() + after - wide), plot.Bottom() + 6}, Style::dim);
}

void Chart::PaintLine(Painter& painter, const Rect& plot) const {
    // The work depends on the width, not on the number of values: a plot of 252 gets 84 pieces,
    // each between interpolated heights.
    const int last = Count() - 1, pieces = std::max(int(plot.width / lineStep), 1);
    const auto pointAt = [&](int piece) {
        const float part = float(piece) / float(pieces), at = part * float(last);
        const int before = int(at);
        // At the very end there is no next value, so the last one is used twice; a single value
        // gives a flat line.
        return vec2(plot.x + plot.width * part,
                    std::lerp(HeightOf(before, plot), HeightOf(std::min(before + 1, last), plot),
                              at - float(before)));
    };
    for (int piece = 0; piece < pieces; ++piece) {
        const vec2 from = pointAt(piece), to = pointAt(piece + 1);
        const float top = (from.y + to.y) / 2;
        painter.Box({from.x, top, to.x - from.x, plot.Bottom() - top}, 0, fill->Alpha(.16f));
        painter.Line(from, to, 3.5f, fill);
    }
    painter.Disc(pointAt(pieces), 7, Style::white);
    painter.Disc(pointAt(pieces), 5, fill);

    // Counted back from the newest value, so that one has its name. With 30 values on 252, every
    // 13th is named: 29, 16 and 3.
    const int every = std::max(int(std::ceil(float(last) * nameStep / plot.width)), 1);
    for (int index = last; index >= 0; index -= every)
        PaintName(painter, plot, index, plot.x + plot.width * (last ? float(index) / float(last) : 1));
}

void Chart::PaintBars(Painter& painter, const Rect& plot) const {
    const int first = FirstBar(plot), end = std::min(first + BarsIn(plot), Count());
    for (int index = first; index < end; ++index) {
        const float x = plot.x + barStep * (float(index - first) + .5f);
        // Even a value of 0 keeps a stub that can be seen.
        const float top = std::min(HeightOf(index, plot), plot.Bottom() - 4);
        if (index == chosen_)
            painter.Box({x - barStep / 2 + 1, plot.y, barStep - 2, plot.height}, Corners(10, 10, 0, 0),
                        fill->Alpha(.12f));
        // Never more than half the height, so low bars don't get corners larger than themselves.
        const float round = std::min(8.f, (plot.Bottom() - 1 - top) / 2);
        painter.Box({x - barWidth / 2, top, barWidth, plot.Bottom() - 1 - top}, Corners(round, round, 0, 0),
                    index == chosen_ ? fill.Get() : Style::accentBright);
        // Every third bar by index, not by place, so names stay with their bars while scrolling.
        if (index % int(nameStep / barStep) == 0) PaintName(painter, plot, index, x);
    }
}

}  // namespace platform
