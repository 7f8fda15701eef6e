#include "ui/info/promotion/UIPromocionar.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIPromocionar)

VideoMaker* UIPromocionar::promoted_video = nullptr;

void UIPromocionar::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIPromocionar::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIPromocionar::FillData() {
    UNBUILT;
}
void UIPromocionar::onButtonPromo(int promotype) {
    UNBUILT;
}
void UIPromocionar::OnButtonClose() {
    UNBUILT;
}
