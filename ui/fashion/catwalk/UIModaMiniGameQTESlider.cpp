#include "ui/fashion/catwalk/UIModaMiniGameQTESlider.h"

#include <stdexcept>

#include "platform/scene/ComponentType.h"

COMPONENT(UIModaMiniGameQTESlider)

static constexpr const char* thereIsNone = "a fashion show has no slider to press";

void UIModaMiniGameQTESlider::Setup(QTESize, const std::string&) {
    throw std::logic_error(thereIsNone);
}
EQTEResult UIModaMiniGameQTESlider::UpdateTime(float) {
    throw std::logic_error(thereIsNone);
}
