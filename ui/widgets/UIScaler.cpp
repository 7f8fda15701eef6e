#include "ui/widgets/UIScaler.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIScaler, factorScaler_4_3, factorScaler_16_9, factorScaler_16_10)

void UIScaler::Awake() {
    UNBUILT;
}
void UIScaler::OnEnable() {
    UNBUILT;
}
void UIScaler::OnDisable() {
    UNBUILT;
}
