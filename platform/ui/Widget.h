// The base of everything on a screen. A widget is a component with an object of its own; its child
// widgets are the ones on the objects below. In a template:
//     <Panel name="card" layout="Column" gap="8" anchor="Top" margin="16">
//       <Label text="New talent point"/>   <Button name="ok" kind="Go" text="Spend it"/>
//     </Panel>
// in code:  object.Need("ok").NeedComponent<Button>().clicked.Subscribe(...).
// To write a new one see README.md.
#pragma once
#include <functional>
#include <memory>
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
// Across the direction of a row or column. Auto: in the middle of a row, as wide as a column.
ENUM(Align, int, Auto, Start, Centre, End, Stretch)
// What happens with the room that is left along it.
ENUM(Spread, int, Start, Centre, End, Between)

class Widget : public Component {
public:
    Widget();
    ~Widget() override;

    // ---- Place. All sizes are design pixels.
    Property<Length> width{this}, height{this};  // content, unless the widget has a size of its own
    Property<float> minWidth{this}, minHeight{this}, maxWidth{this}, maxHeight{this};  // 0: none
    // Of a widget that fills a row: it is at least as wide as its content, and the others give way.
    Property<bool> keepsContent{this, false};
    Property<Sides> margin{this};          // distance to its neighbours and to its parent's edge
    Property<Anchor> anchor{this};         // in a parent whose layout is Free
    Property<bool> floating{this, false};  // stands at its anchor even in a row, column or grid

    // ---- Of its children.
    Property<Layout> layout{this};
    Property<Sides> padding{this};
    Property<float> gap{this}, rowGap{this, -1};  // rowGap of a grid; -1: as gap
    Property<int> columns{this, 0};               // of a grid; 0: as many as fit
    Property<Align> align{this};
    Property<Spread> spread{this};
    Look<float> clipRadius{this};      // cuts off round corners, too
    Property<bool> clip{this, false};  // cuts off what stands out

    // ---- Look and motion; these change no other widget's place.
    Look<vec2> offset{this, vec2(0)};
    Look<float> scale{this, 1}, turn{this, 0};  // around its pivot; degrees
    Look<vec2> pivot{this, vec2(.5f)};
    Look<float> alpha{this, 1};      // of it and everything in it
    Look<bool> grey{this, false};    // pictures and emoji in it lose their colour
    Look<int> depth{this, 0};        // among its siblings: higher ones lie above; see also `onTop`
    Look<bool> onTop{this, false};   // above the whole canvas and cut off by none of its parents (open lists)
    Look<std::string> accent{this};  // "Music": the accent of it and everything in it

    // ---- Use.
    Look<bool> interactable{this, true};     // false greys out every control in it
    Look<bool> takesPointer{this, false};    // stops the pointer from reaching what lies behind
    Look<bool> ignoresPointer{this, false};  // it and everything in it lets the pointer through
    Look<std::string> tooltip{this};

    // ---- Where it is now, as the player sees it. These bring the layout up to date first.
    Rect GetScreenRect() const;                     // pixels of the window
    Rect GetRect() const;                           // design pixels from the upper left corner of its canvas
    vec2 GetSize() const;                           // design pixels, as laid out
    Rect GetPlaceIn(const Widget& ancestor) const;  // as laid out, whether it shows or not
    vec2 ToLocal(
        vec2 pixels) const;  // from a place in its canvas' pixels: design pixels from its upper left corner
    bool IsVisible() const;  // active, not transparent, not scrolled away
    bool IsUsable() const;   // interactable, with all its parents
    Canvas* GetCanvas() const;  // none while it isn't active
    // Its child widgets that are active, in their order.
    const std::vector<Widget*>& GetChildWidgets() const { return children_; }
    virtual std::string ShownText() const { return {}; }  // how a scripted player finds it

    // ---- Common moves: they use the style's times and curves. `done` is called at the end.
    void FadeTo(float alpha, float seconds = Style::screenFades, std::function<void()> done = {});
    void MoveTo(vec2 offset, float seconds = Style::screenComes, Ease ease = Ease::OutCubic,
                std::function<void()> done = {});
    void ScaleTo(float scale, float seconds = Style::popupComes, Ease ease = Ease::OutBack,
                 std::function<void()> done = {});
    void Appear(float delay = 0);                  // as a screen does: it fades in and rises to its place
    virtual bool IsBusy() const { return false; }  // takes no presses for a moment, nor does what is in it

    void Changed(bool layoutToo = true);  // something that isn't a Property changed

    void OnEnable() override;
    void OnDisable() override;

protected:
    // ---- What a new kind of widget overrides; see README.md.
    // Its own picture, below its children. `box` has its upper left corner at 0, 0.
    virtual void Paint(Painter& painter, const Rect& box) {}
    virtual void PaintAbove(Painter& painter, const Rect& box) {}  // over its children
    // How big it wants to be, without margin, in that much room; the room may be endless (1e6).
    virtual vec2 MeasureContent(vec2 room);
    virtual void ArrangeChildren(const Rect& box);  // gives each child its place
    // What it paints itself beside its children (an icon, a title) keeps them off by that much more than
    // `padding`.
    virtual Sides OwnPart(vec2 room) { return {}; }
    // If a row is too long for its room: by how much it can be narrower than it wants and still show all, and
    // whether it is a text that can be broken into more lines or end in "…".
    virtual float SpareWidth() const { return 0; }
    virtual bool GivesWay() const { return false; }
    virtual bool Hits(vec2 point, const Rect& box) const;  // is that point a part of it?
    virtual bool IsOpaque() const { return false; }        // the scene behind its box can't be seen

    vec2 ChildrenSize() const;    // of those that aren't floating, as big as they like
    vec2 Measure(vec2 room);      // with its wishes for size and its limits
    void Place(const Rect& box);  // from its parent's upper left corner; arranges what is in it, too
    static void PlaceChild(Widget& child, const Rect& box) { child.Place(box); }

private:
    friend class Canvas;
    friend class Flow;
    friend class WidgetTree;

    Ref<Canvas> canvas_;
    std::vector<Widget*> children_;  // renewed whenever the tree of objects changes
    Rect box_;                       // from its parent's upper left corner
    using Motion = Tweens::Id;
    template <class T, class Field>
    void Move(Field& field, T to, Motion& motion, float seconds, Ease ease, std::function<void()> done,
              float delay = 0);
    Motion fading_ = 0, moving_ = 0, scaling_ = 0;

    struct Measured {
        vec2 room{-1}, size{0};
    };
    Measured measured_[2];  // the last answers, until something changes
    struct Seen;            // how it was painted last
    std::unique_ptr<Seen> seen_;
};

constexpr float endless = 1e6f;

}  // namespace platform
