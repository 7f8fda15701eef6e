#include "ui/menu/UIMainOptionsPanel_PC.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIMainOptionsPanel_PC)

void UIMainOptionsPanel_PC::Init(UIMainGameOptions& parent) {
    UNBUILT;
}
void UIMainOptionsPanel_PC::OnResolutionChange(int index) {
    UNBUILT;
}
void UIMainOptionsPanel_PC::OnQualityChange(float value) {
    UNBUILT;
}
void UIMainOptionsPanel_PC::OnFullScreenChange(bool flag) {
    UNBUILT;
}
void UIMainOptionsPanel_PC::OnSelectInputKeyboard(bool flag) {
    UNBUILT;
}
void UIMainOptionsPanel_PC::OnSelectInputGamepad(bool flag) {
    UNBUILT;
}
