#include "ui/hud/effects/RisingNumber.h"

#include "platform/scene/World.h"
#include "platform/ui/widgets/Panel.h"
#include "ui/framework/UIHUDEffectText.h"

using namespace platform;

namespace {

constexpr float seconds = 1.4f, way = 8;  // `way` is in design pixels

const Widget& BoxAround(const Widget& number) {
    const Widget* around = &number;
    for (const SceneObject* at = number.GetObject().GetParent(); at; at = at->GetParent())
        if (const auto* const box = at->GetComponent<Panel>()) around = box;
    return *around;
}

// Shows the change below the box with the number, so that it covers no number. All changes in the same box
// stand below each other, because they are wider than their numbers and would overlap.
UIHUDEffectText& Begin(Widget& beside, float aside = 0) {
    const Widget& box = BoxAround(beside);
    const std::size_t before = box.GetObject().FindComponents<UIHUDEffectText>().size();
    SceneObject& number = World::Get().Instantiate("Prefabs/RisingNumber", &beside.GetObject());
    const Ref<Widget> widget = number.GetComponent<Widget>();
    const float begin =
        box.GetRect().Bottom() - beside.GetRect().Bottom() + widget->GetSize().y * float(before + 1);
    widget->offset = vec2(aside, begin);
    widget->MoveTo(vec2(aside, begin + way), seconds, Ease::OutCubic, [widget] {
        if (widget)
            widget->FadeTo(0, .3f, [widget] {
                if (widget) widget->GetObject().Destroy();
            });
    });
    return *number.FindComponent<UIHUDEffectText>();
}

}  // namespace

void RisingNumber::Show(Widget& beside, std::int64_t change) {
    if (beside.IsActive()) Begin(beside).InitNumber(change);
}
void RisingNumber::ShowMoney(Widget& beside, float change) {
    constexpr float besideGoals = 24;
    if (beside.IsActive()) Begin(beside, besideGoals).InitMoney(change);
}
