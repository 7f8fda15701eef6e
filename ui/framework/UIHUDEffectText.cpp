#include "ui/framework/UIHUDEffectText.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Label.h"
#include "services/texts/LocaleManager.h"

COMPONENT(UIHUDEffectText, greenColor, redColor, numberLabel)

void UIHUDEffectText::InitMoney(float moneyDelta) {
    if (moneyDelta == 0) return DestroyThis();
    numberLabel->text = LocaleManager::formatMoney(moneyDelta, 0);
    numberLabel->tone = moneyDelta > 0 ? greenColor : redColor;
}

void UIHUDEffectText::InitNumber(std::int64_t numberDelta) {
    if (numberDelta == 0) return;
    numberLabel->text = LocaleManager::formatNumber(numberDelta);
    numberLabel->tone = numberDelta > 0 ? greenColor : redColor;
}

void UIHUDEffectText::DestroyThis() {
    GetObject().Destroy();
}
