#include "ui/fashion/shows/UnhurriedScreen.h"

#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Button.h"

using namespace platform;

void UnhurriedScreen::In(delegate_InFinished callback) {
    UIWindowScreen::In(std::move(callback));
    closeButton->GetObject().SetActive(false);
    StartRoutine(ShowButton());
}

Routine UnhurriedScreen::ShowButton() {
    co_await RealSeconds(2);
    closeButton->GetObject().SetActive(true);
    closeButton->Appear();
    BeginAt(*closeButton);
}

void UnhurriedScreen::OnCancel() {
    if (closeButton->IsActive()) OnButtonClose();
}
