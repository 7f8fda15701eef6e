#include "ui/menu/UIPopupAlert.h"

#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Popup.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"

using namespace platform;

COMPONENT(UIPopupAlert, accept, hasButton)

void UIPopupAlert::showAlertMessage(std::string text, bool canAccept, OnAlertAccept whenAccepted) {
    GetObject().NeedComponent<Popup>().Say(text);
    callback = std::move(whenAccepted);
    hasButton = canAccept;
    accept->GetObject().SetActive(canAccept);
    GetObject().SetActive(true);
}

void UIPopupAlert::OnOkButton() {
    if (!hasButton || !GetObject().IsActiveSelf()) return;
    const OnAlertAccept accepted = std::exchange(callback, {});
    Hide();
    if (accepted) accepted();
}

void UIPopupAlert::Hide() {
    GetObject().SetActive(false);
}

void UIPopupAlert::OnEnable() {
    if (GamepadGUIController::instance) GamepadGUIController::instance->StartPanel(&GetObject());
    previousTimeScale = Time::Scale();
    Time::SetScale(0);
    clicked_ = accept->clicked.Subscribe([this] { OnOkButton(); });
    cancel_ = InputEventManager::OnCancel.Subscribe([this] { OnOkButton(); });
}

void UIPopupAlert::OnDisable() {
    if (GamepadGUIController::instance) GamepadGUIController::instance->EndPanel(&GetObject());
    Time::SetScale(previousTimeScale);
    clicked_.End();
    cancel_.End();
}
