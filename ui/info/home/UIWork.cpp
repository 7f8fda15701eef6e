#include "ui/info/home/UIWork.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIWork)

platform::Ref<TObject> UIWork::lastSelectedDoor;

void UIWork::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIWork::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIWork::FillData() {
    UNBUILT;
}
void UIWork::ButtonClose() {
    UNBUILT;
}
