// A number that floats up: money, views, subscribers won or lost.
#pragma once
#include <cstdint>
#include <string>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"
#include "platform/ui/Style.h"

namespace platform {
class Label;
}  // namespace platform

class UIHUDEffectText : public platform::Component {
public:
    platform::Tone greenColor, redColor;
    platform::Ref<platform::Label> numberLabel;
    void InitMoney(float moneyDelta);
    void InitNumber(std::int64_t numberDelta);
    void DestroyThis();

private:
    void Show(std::string text, bool isGain);
};
