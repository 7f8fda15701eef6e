#include "ui/info/profile/UICorusesScreen.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UICorusesScreen)

void UICorusesScreen::In(delegate_InFinished callback) {
    UNBUILT;
}
void UICorusesScreen::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UICorusesScreen::FillData() {
    UNBUILT;
}
UICourseItem* UICorusesScreen::GetBoxItem() {
    return UNBUILT;
}
void UICorusesScreen::OnButtonClose() {
    UNBUILT;
}
