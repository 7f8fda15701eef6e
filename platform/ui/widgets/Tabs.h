// A row of tabs (or, with layout="Column", a rail): one is chosen.
//     <Tabs name="order" chosen="0"><Tab text="Popular"/><Tab text="Pro" isLocked="true"/></Tabs>
// With `pages` the widget of that name shows the one of its children that belongs to the chosen tab.
#pragma once
#include "platform/ui/Control.h"
#include "platform/ui/draw/TextBlock.h"

namespace platform {

class Tab : public Control {
public:
    Property<std::string> text{this}, icon{this};
    Property<bool> isLocked{this, false};
    Property<float> markWidth{this, 0};  // at its right end, kept free for what its template puts there
    std::string ShownText() const override { return text; }
    float FocusRadius() const override { return 14; }

protected:
    float SpareWidth() const override;
    void OnClicked() override;
    vec2 MeasureContent(vec2 room) override;
    void Paint(Painter& painter, const Rect& box) override;

private:
    float SignWidth() const;  // of the icon or the lock, with the blank after it
    TextBlock block_;
};

class Tabs : public Widget {
public:
    Tabs();
    Look<int> chosen{this, 0};
    Ref<SceneObject> pages;
    Event<int> picked;  // by the player
    void Pick(int index);
    int IndexOf(const Tab& tab) const;
    void Step(int by);  // to the next one that isn't locked, as Q and E do
    void Update() override;

protected:
    bool GivesWay() const override { return true; }  // its tabs do
    void Paint(Painter& painter, const Rect& box) override;

private:
    int shownPage_ = -1;
};

}  // namespace platform
