#include "ui/popups/UIGenericPopupExam.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Slider.h"

COMPONENT_FROM(UIGenericPopupExam, UIGenericScreen, slider, labelWeek, labelMonth)

void UIGenericPopupExam::OnButtonClose() {
    Out({});
}

void UIGenericPopupExam::In(delegate_InFinished callback) {
    UIGenericScreen::In({});
    FillData();
    if (callback) callback();
}
void UIGenericPopupExam::Out(delegate_OutFinished callback) {
    UIGenericScreen::Out(std::move(callback));
}

void UIGenericPopupExam::FillData() {
    UNBUILT;
}  // from the current exam
