// The example in platform/ui/README.md: a new widget.
#include <doctest/doctest.h>

#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Template.h"
#include "platform/scene/World.h"
#include "platform/ui/Style.h"
#include "platform/ui/Widget.h"
#include "platform/ui/draw/Painter.h"
#include "platform/ui/widgets/Button.h"
#include "tests/RunFrames.h"

namespace platform {

class Lamp : public Widget {
public:
    Look<bool> on{this, false};  // a Look changes only the picture; a Property can change the size, too

protected:
    vec2 MeasureContent(vec2 room) override { return {24, 24}; }
    void Paint(Painter& painter, const Rect& box) override;
};

COMPONENT_FROM(Lamp, Widget, on)  // the name and the fields that templates can use

void Lamp::Paint(Painter& painter, const Rect& box) {
    painter.Box(box, round, on ? Style::sun : Style::flat);
}

}  // namespace platform

using namespace platform;

TEST_CASE("widgets are found in a template, a new one as well, and their buttons can be heard") {
    World::Get().Clear();
    SceneObject& object = World::Get().Add(ReadTemplate(
        R"(<Canvas><Lamp name="lamp" on="true"/><Button name="buy" text="$240"/></Canvas>)", "shop.xml"));
    int bought = 0;
    Subscription bought_;
    const auto Buy = [&] { ++bought; };

    Button& buy = object.Need("buy").NeedComponent<Button>();
    buy.text = "$180";
    bought_ = buy.clicked.Subscribe([&] { Buy(); });  // keep the Subscription, or Buy isn't called

    RunScreenFrames(2);
    buy.Click();
    CHECK(bought == 1);
    CHECK(object.Need("lamp").NeedComponent<Lamp>().on);
    World::Get().Clear();
}
