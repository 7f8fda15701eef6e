#include "ui/fashion/catwalk/UIModaMiniGameQTESlider.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIModaMiniGameQTESlider)

void UIModaMiniGameQTESlider::Setup(QTESize size, const std::string& button) {
    UNBUILT;
}
EQTEResult UIModaMiniGameQTESlider::UpdateTime(float percentTime) {
    return UNBUILT;
}
