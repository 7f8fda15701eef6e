/*
 * Asks for a confirmation and passes the answer to a callback. In fills the dialog and activates
 * it, which lets OnEnable take the keys and listen to the buttons. Every answer goes through
 * Answer, which ignores it until a short wait is over. Out on its own closes the dialog without
 * calling anybody.
 */
#include "ui/popups/UIMenuConfirmation.h"

#include "platform/core/Time.h"
#include "platform/input/Pointer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Popup.h"
#include "ui/input/GamepadGUIController.h"

using namespace platform;

COMPONENT(UIMenuConfirmation, popup, acceptBut, cancelBut, WaitUntilInteractable)

static constexpr float untilHarmlessAnswer = .4f;  // real seconds

bool UIMenuConfirmation::isVisible() const {
    return GetObject().IsActiveSelf();
}

// Without a cancel text the cancel button is hidden, and accepting is the one answer left.
void UIMenuConfirmation::In(std::string title, std::string accept, delegate_Result callback) {
    In(std::move(title), std::move(accept), {}, std::move(callback));
}

void UIMenuConfirmation::In(std::string title, std::string accept, std::string cancel,
                            delegate_Result callback) {
    popup->Say(title);
    // A dangerous accept button uses the wait set on the component; any other uses .4 seconds.
    waits_ = acceptBut->kind == ButtonKind::Danger ? WaitUntilInteractable : untilHarmlessAnswer;
    popup->ignoresFor = waits_;
    acceptBut->text = std::move(accept);
    cancelBut->GetObject().SetActive(!cancel.empty());
    cancelBut->text = std::move(cancel);
    callbackResult = std::move(callback);
    openTime = Time::RealNow();
    GetObject().SetActive(true);
}

void UIMenuConfirmation::Out() {
    if (!isVisible()) return;
    Pointer::EndClicks();
    GetObject().SetActive(false);
}

void UIMenuConfirmation::Answer(bool accepted) {
    if (Time::RealNow() < openTime + waits_) return;
    // The callback is taken out and the dialog closed before the call, so the callback can open
    // this dialog again without its new question being closed or cleared.
    const delegate_Result result = std::exchange(callbackResult, {});
    Out();
    if (result) result(accepted);
}
void UIMenuConfirmation::OnButtonAccept() {
    Answer(true);
}
void UIMenuConfirmation::OnButtonCancel() {
    Answer(false);
}

void UIMenuConfirmation::TakeKeys() {
    // The cancel button is checked at each key press, not here: if it is hidden, going back
    // accepts.
    GamepadGUIController::Open(
        *this, [this] { cancelBut->GetObject().IsActiveSelf() ? OnButtonCancel() : OnButtonAccept(); });
}

// Closes and opens the key registration again to renew it, and sets a flag that OnDisable uses up.
void UIMenuConfirmation::KeepKeys(Control* answer) {
    GamepadGUIController::Close(*this);
    TakeKeys();
    Focus::Set(answer);
    isAboveNewScreen_ = true;
}

void UIMenuConfirmation::OnEnable() {
    TakeKeys();
    ListenWhileEnabled(acceptBut->clicked, [this] { OnButtonAccept(); });
    ListenWhileEnabled(cancelBut->clicked, [this] { OnButtonCancel(); });
}

void UIMenuConfirmation::OnDisable() {
    GamepadGUIController::Close(*this);
    // Nothing on the new screen has had the focus yet.
    if (std::exchange(isAboveNewScreen_, false) && GamepadGUIController::instance)
        GamepadGUIController::instance->ResetPanel();
}
