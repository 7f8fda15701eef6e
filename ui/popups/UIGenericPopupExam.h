// How the next exam will probably go. A full screen, in spite of its name.
#pragma once

#include "platform/core/Ref.h"
#include "ui/framework/UIWindowScreen.h"

namespace platform {
class Button;
class Label;
class Slider;
}  // namespace platform

class UIGenericPopupExam : public UIWindowScreen {
public:
    platform::Ref<platform::Slider> slider;
    platform::Ref<platform::Label> labelWeek, labelMonth;
    platform::Ref<platform::Button> buttonClose;
    float valuemin = 0, valuemax = 0, actualvalue = 0;
    void OnButtonClose() override;
    void FillData() override;
    void OnEnable() override;
};
