#include "ui/popups/UIGenericPopupExam.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Slider.h"

COMPONENT_FROM(UIGenericPopupExam, UIGenericScreen, slider, labelWeek, labelMonth)

void UIGenericPopupExam::OnButtonClose() {
    UNBUILT;
}
void UIGenericPopupExam::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIGenericPopupExam::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIGenericPopupExam::FillData() {
    UNBUILT;
}
