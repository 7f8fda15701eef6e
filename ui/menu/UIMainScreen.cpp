#include "ui/menu/UIMainScreen.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIMainScreen)

void UIMainScreen::In(DelegateOnFinish callback) {
    UNBUILT;
}
void UIMainScreen::Out(DelegateOnFinish callback) {
    UNBUILT;
}
void UIMainScreen::OnAnimationFinish_In() {
    UNBUILT;
}
void UIMainScreen::OnAnimationFinish_DisableImmediately() {
    UNBUILT;
}
void UIMainScreen::OnAnimationFinish_DisableImmediatelyDelay(float seconds) {
    UNBUILT;
}
