// Numbers as a line or as bars, with both axes. Only what can be seen is painted, however many there are.
//     <Chart name="views" kind="Bars" width="fill" height="240"/>
//     chart->Show({.values = {3, 8, 5}, .valueText = Short, .nameOf = [](int i) { return DayOf(i); }});
// A line fits them all in. Bars keep their width: one moves along them with wheel, drag or keys.
#pragma once
#include <functional>
#include <string>
#include <vector>

#include "platform/ui/Control.h"

namespace platform {

ENUM(ChartKind, int, Line, Bars)

class Chart : public Control {
public:
    struct Series {
        std::vector<float> values;                    // the oldest first
        std::function<std::string(float)> valueText;  // beside the upright axis
        std::function<std::string(int)> nameOf;       // below the other one
    };
    // The upright axis: from 0 in round steps.
    struct Scale {
        static Scale For(float highest);
        float Top() const { return step * float(steps); }
        float step = 2;
        int steps = 5;
    };

    Look<ChartKind> kind{this};
    Look<Tone> fill{this, Style::accent};
    Event<int> picked;  // another bar is the chosen one

    void Show(Series series);                  // the newest bar is chosen
    int GetChosen() const { return chosen_; }  // -1: none
    void Choose(int index);                    // and brings it into view
    void TurnPage(int by);
    bool CanTurnPage(int by) const;  // there are bars on that side

    void Update() override;
    bool OnMove(Direction direction) override;
    void OnPointerDown(PointerEvent& event) override;
    void OnScroll(PointerEvent& event) override;
    void OnBeginDrag(PointerEvent& event) override;
    void OnDrag(PointerEvent& event) override;

protected:
    vec2 MeasureContent(vec2 room) override { return {320, 160}; }
    void Paint(Painter& painter, const Rect& box) override;

private:
    int Count() const { return int(series_.values.size()); }
    static Rect PlotIn(vec2 size);
    static int BarsIn(const Rect& plot);
    int FirstBar(const Rect& plot) const;
    float HeightOf(int index, const Rect& plot) const;  // where its top is
    void ChooseAt(vec2 pixels);
    void Slide(float bars);
    void PaintAxes(Painter& painter, const Rect& plot) const;
    void PaintName(Painter& painter, const Rect& plot, int index, float x) const;
    void PaintLine(Painter& painter, const Rect& plot) const;
    void PaintBars(Painter& painter, const Rect& plot) const;

    Series series_;
    Scale scale_;
    int chosen_ = -1;
    float hiddenAtEnd_ = 0;  // bars beyond the right edge
};

}  // namespace platform
