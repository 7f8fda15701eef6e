#include "ui/menu/UIMainOptionsPanel_General.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIMainOptionsPanel_General)

void UIMainOptionsPanel_General::Init(UIMainGameOptions& parent) {
    UNBUILT;
}
void UIMainOptionsPanel_General::OnSliderGeneralChanged() {
    UNBUILT;
}
void UIMainOptionsPanel_General::OnSliderMusicChanged() {
    UNBUILT;
}
void UIMainOptionsPanel_General::OnSliderEffectChanged() {
    UNBUILT;
}
void UIMainOptionsPanel_General::OnSliderSpeedCursorChanged() {
    UNBUILT;
}
void UIMainOptionsPanel_General::OnLanguageChanged(int index) {
    UNBUILT;
}
void UIMainOptionsPanel_General::OnReloadGame() {
    UNBUILT;
}
