#include "ui/framework/UIHUDEffectText.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Label.h"
#include "services/texts/LocaleManager.h"

using namespace platform;

COMPONENT(UIHUDEffectText, greenColor, redColor, numberLabel)

// Shows the text in the colour for a gain or a loss, and makes the widget wide enough for it.
void UIHUDEffectText::Show(std::string text, bool isGain) {
    constexpr float letter = 9, edges = 20;  // design pixels
    GetObject().NeedComponent<Widget>().width = edges + letter * float(text.size());
    numberLabel->text = std::move(text);
    numberLabel->tone = isGain ? greenColor : redColor;
}

void UIHUDEffectText::InitMoney(float moneyDelta) {
    if (moneyDelta == 0) return DestroyThis();
    Show(LocaleManager::formatMoney(moneyDelta, 0), moneyDelta > 0);
}

void UIHUDEffectText::InitNumber(std::int64_t numberDelta) {
    if (numberDelta != 0) Show(LocaleManager::formatNumber(numberDelta), numberDelta > 0);
}

void UIHUDEffectText::DestroyThis() {
    GetObject().Destroy();
}
