#include "ui/hud/effects/RisingNumber.h"

#include "platform/scene/World.h"
#include "platform/ui/Widget.h"
#include "ui/framework/UIHUDEffectText.h"

using namespace platform;

namespace {

constexpr float seconds = 1.4f, way = 26;  // design pixels

UIHUDEffectText& Begin(Widget& beside) {
    SceneObject& number = World::Get().Instantiate("Prefabs/RisingNumber", &beside.GetObject());
    const Ref<Widget> widget = number.GetComponent<Widget>();
    widget->MoveTo(vec2(0, way), seconds, Ease::OutCubic, [widget] {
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
    if (beside.IsActive()) Begin(beside).InitMoney(change);
}
