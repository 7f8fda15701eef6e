#include "ui/menu/UIPopupAlert.h"

#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Popup.h"
#include "ui/input/GamepadGUIController.h"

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
    GamepadGUIController::Open(*this, [this] { OnOkButton(); });
    previousTimeScale = Time::Scale();
    Time::SetScale(0);
    ListenWhileEnabled(accept->clicked, [this] { OnOkButton(); });
}

void UIPopupAlert::OnDisable() {
    GamepadGUIController::Close(*this);
    Time::SetScale(previousTimeScale);
}
