// The base of everything on a screen. A widget is a component with an object of its own; its child
// widgets are the ones on the objects below. In a template:
//     <Panel name="card" layout="Column" gap="8" anchor="Top" margin="16">
//       <Label text="New talent point"/>   <Button name="ok" kind="Go" text="Spend it"/>
//     </Panel>
// in code:  object.Need("ok").NeedComponent<Button>().clicked.Subscribe(...).
// To write a new one see README.md.
#pragma once
#include <string>
#include <vector>

#include "platform/core/Tween.h"
#include "platform/scene/Component.h"
#include "platform/ui/Length.h"
#include "platform/ui/Property.h"
#include "platform/ui/Style.h"

namespace platform {

class Canvas;
class Painter;

// Free: each child stands at its anchor. The others put the children one after the other.
ENUM(Layout, int, Free, Row, Column, Grid)
ENUM(Anchor, int, TopLeft, Top, TopRight, Left, Centre, Right, BottomLeft, Bottom, BottomRight)
ENUM(Align, int, Start, Centre, End, Stretch)
ENUM(Spread, int, Start, Centre, End, Between)

class Widget : public Component {
public:
    Widget();
    ~Widget() override;

    // ---- Place. All sizes are design pixels.
    Property<Length> width{this}, height{this};  // content, unless the widget has a size of its own
    Property<float> minWidth{this}, minHeight{this}, maxWidth{this}, maxHeight{this};  // 0: none
    Property<Sides> margin{this};                // distance to its neighbours and to its parent's edge
    Property<Anchor> anchor{this};               // in a parent whose layout is Free
    Property<bool> floating{this, false};        // stands at its anchor even in a row, column or grid

    // ---- Of its children.
    Property<Layout> layout{this};
    Property<Sides> padding{this};
    Property<float> gap{this}, rowGap{this, -1};  // rowGap of a grid; -1: as gap
    Property<int> columns{this, 0};               // of a grid; 0: as many as fit
    Property<Align> align{this, Align::Stretch};  // across the direction of a row or column
    Property<Spread> spread{this};                // along it
    Property<bool> clip{this, false};             // cuts off what stands out

    // ---- Look and motion; these change no other widget's place.
    Look<vec2> offset{this, vec2(0)};
    Look<float> scale{this, 1}, turn{this, 0};  // around its pivot; degrees
    Look<vec2> pivot{this, vec2(.5f)};
    Look<float> alpha{this, 1};   // of it and everything in it
    Look<bool> grey{this, false};  // pictures and emoji in it lose their colour
    Look<int> depth{this, 0};     // among its siblings: higher ones lie above; see also `onTop`
    Look<bool> onTop{this, false};  // above the whole canvas and cut off by none of its parents (open lists)
    Look<std::string> accent{this};  // "Music": the accent of it and everything in it

    // ---- Use.
    Look<bool> interactable{this, true};     // false greys out every control in it
    Look<bool> takesPointer{this, false};    // stops the pointer from reaching what lies behind
    Look<bool> ignoresPointer{this, false};  // it and everything in it lets the pointer through
    Look<std::string> tooltip{this};

    // ---- Where it is now. These bring the layout up to date first.
    Rect GetRect() const;        // design pixels from the upper left corner of its canvas, as seen
    Rect GetScreenRect() const;  // pixels of the window
    vec2 GetSize() const;        // as laid out
    vec2 ToLocal(vec2 windowPixels) const;  // from its own upper left corner
    bool IsVisible() const;      // active, not transparent, not scrolled away
    bool IsUsable() const;       // interactable, with all its parents

    Canvas* GetCanvas() const;
    Widget* GetParentWidget() const { return parent_; }
    const std::vector<Widget*>& GetChildWidgets() const { return children_; }  // active ones
    virtual std::string ShownText() const { return {}; }  // how a scripted player finds it

    // ---- Common moves: they use the style's times and curves. `done` is called at the end.
    void FadeTo(float alpha, float seconds = Style::screenFades, std::function<void()> done = {});
    void MoveTo(vec2 offset, float seconds = Style::screenComes, Ease ease = Ease::OutCubic,
                std::function<void()> done = {});
    void ScaleTo(float scale, float seconds = Style::popupComes, Ease ease = Ease::OutBack,
                 std::function<void()> done = {});

    void Changed(bool layoutToo = true);  // something that isn't a Property changed

protected:
    // ---- What a new kind of widget overrides.
    // Its own picture, below its children. `box` has its upper left corner at 0, 0.
    virtual void Paint(Painter& painter, Rect box) {}
    virtual void PaintAbove(Painter& painter, Rect box) {}  // over its children
    // How big it wants to be if it holds no more than `available` (width may be endless).
    virtual vec2 MeasureContent(vec2 available);
    virtual void ArrangeChildren(Rect box);  // calls Place() for each child
    virtual bool Hits(vec2 point, Rect box) const;  // is that point a part of it?

    vec2 MeasureChildren(vec2 available);
    static vec2 Measure(Widget& child, vec2 available);  // with its margin
    static void Place(Widget& child, Rect box);          // without its margin

    void OnEnable() override;
    void OnDisable() override;

private:
    friend class Canvas;
    friend class WidgetTree;
    vec2 MeasureOuter(vec2 available);

    Canvas* canvas_ = nullptr;  // these are renewed whenever the tree of objects changes
    Widget* parent_ = nullptr;
    std::vector<Widget*> children_;
    Rect box_;  // from its parent's upper left corner
};

}  // namespace platform
