// A short piece of news under the clock.
//     <Notification kind="Trouble" icon="🥱" title="Mia is worn out" text="Let her sleep soon"/>
#pragma once
#include "platform/ui/Control.h"
#include "platform/ui/draw/TextBlock.h"

namespace platform {

ENUM(NewsKind, int, Good, Fact, Trouble)

class Notification : public Control {
public:
    Notification();

    Property<std::string> icon{this}, title{this}, text{this};
    Look<NewsKind> kind{this};
    Event<> closed;  // by its close glyph; it is leaving then
    std::string ShownText() const override { return title; }
    float FocusRadius() const override { return 18; }

    void Leave(std::function<void()> done = {});  // then its object is gone
    void Awake() override;
    void OnEnable() override;

protected:
    vec2 MeasureContent(vec2 room) override;
    void Paint(Painter& painter, const Rect& box) override;

private:
    Subscription closing_;
    TextBlock title_, text_;
};

}  // namespace platform
