#include "ui/popups/UIGenericPopupMarkExam.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/Widget.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"

COMPONENT_FROM(UIGenericPopupMarkExam, UIGenericPopup, labelMarktext, labelMarkNum, envelope, failColor,
               okColor, goodColor, excellentColor, buttonClose)

void UIGenericPopupMarkExam::Show(const Data& data) {
    UNBUILT;
}
void UIGenericPopupMarkExam::ButtonClose() {
    UNBUILT;
}
void UIGenericPopupMarkExam::ShowMark() {
    UNBUILT;
}
void UIGenericPopupMarkExam::In(delegate_InFinished callback, delegate_Result callbackResult) {
    UNBUILT;
}
void UIGenericPopupMarkExam::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIGenericPopupMarkExam::Awake() {
    UNBUILT;
}
