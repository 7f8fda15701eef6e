#include "ui/hud/effects/RisingNumber.h"

#include "platform/scene/World.h"
#include "platform/ui/widgets/Panel.h"
#include "ui/framework/UIHUDEffectText.h"

using namespace platform;

namespace {

constexpr float seconds = 1.4f, way = 8;  // design pixels

// It comes out from under the box that the number stands in, and so covers none.
float DistanceToEdge(const Widget& beside) {
    float edge = beside.GetRect().Bottom();
    for (const SceneObject* at = beside.GetObject().GetParent(); at; at = at->GetParent())
        if (const auto* const box = at->GetComponent<Panel>()) edge = box->GetRect().Bottom();
    return edge - beside.GetRect().Bottom();
}

// Several at once stand below each other.
UIHUDEffectText& Begin(Widget& beside, float aside = 0) {
    const std::size_t before = beside.GetObject().FindComponents<UIHUDEffectText>().size();
    SceneObject& number = World::Get().Instantiate("Prefabs/RisingNumber", &beside.GetObject());
    const Ref<Widget> widget = number.GetComponent<Widget>();
    const float begin = DistanceToEdge(beside) + widget->GetSize().y * float(before + 1);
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
