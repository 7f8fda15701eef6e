#include "ui/info/home/UIInfoPC.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIInfoPC)

void UIInfoPC::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIInfoPC::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIInfoPC::FillData() {
    UNBUILT;
}
void UIInfoPC::onButtonUpgrade() {
    UNBUILT;
}
void UIInfoPC::OnButtonRepair() {
    UNBUILT;
}
void UIInfoPC::OnButtonClose() {
    UNBUILT;
}
