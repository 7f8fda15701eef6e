#include "ui/framework/UIHUDEffectText.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Label.h"

COMPONENT(UIHUDEffectText, greenColor, redColor, numberLabel)

void UIHUDEffectText::InitMoney(float moneyDelta) {
    UNBUILT;
}
void UIHUDEffectText::InitNumber(std::int64_t numberDelta) {
    UNBUILT;
}
void UIHUDEffectText::DestroyThis() {
    UNBUILT;
}
