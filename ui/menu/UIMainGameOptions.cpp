#include "ui/menu/UIMainGameOptions.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(UIMainGameOptions, UIMainScreen)

void UIMainGameOptions::Init() {
    UNBUILT;
}
void UIMainGameOptions::In(DelegateOnFinish callback) {
    UNBUILT;
}
void UIMainGameOptions::OnCancel() {
    UNBUILT;
}
platform::Routine UIMainGameOptions::cReloadGame(ReloadGameCallback callback) {
    UNBUILT;
    co_return;
}
