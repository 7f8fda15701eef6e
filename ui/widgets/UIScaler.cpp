#include "ui/widgets/UIScaler.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Widget.h"
#include "services/utilities/Utils.h"

COMPONENT(UIScaler, factorScaler_4_3, factorScaler_16_9, factorScaler_16_10)

void UIScaler::Awake() {
    originalScale = GetObject().NeedComponent<platform::Widget>().scale;
}

void UIScaler::OnEnable() {
    const EAspectRatio shape = Utils::CheckAspectRatio();
    const float factor = shape == EAspectRatio::AR_16_9    ? factorScaler_16_9
                         : shape == EAspectRatio::AR_16_10 ? factorScaler_16_10
                                                           : factorScaler_4_3;
    GetObject().NeedComponent<platform::Widget>().scale = originalScale * factor;
}
void UIScaler::OnDisable() {
    GetObject().NeedComponent<platform::Widget>().scale = originalScale;
}
