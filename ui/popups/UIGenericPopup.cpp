#include "ui/popups/UIGenericPopup.h"

#include "platform/input/Pointer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Widget.h"
#include "platform/ui/widgets/Popup.h"
#include "services/sound/SoundManager.h"
#include "ui/input/GamepadGUIController.h"

using namespace platform;

COMPONENT(UIGenericPopup, StopsTime)

void UIGenericPopup::In(delegate_InFinished callback, delegate_Result result) {
    callbackIn = std::move(callback);
    callbackResult = std::move(result);
    CancelCalls();
    GetObject().NeedComponent<Popup>().ignoresFor = ignoresInputFor;
    GetObject().SetActive(true);
    isVisible = true;
    HasINAnimationEnded = false;
    StartRoutine(AllowCloseScreen());
    GamepadGUIController::Open(*this, [this] { OnCancel(); });
    hasCalledOut = false;
}

void UIGenericPopup::Out(delegate_OutFinished callback) {
    if (std::exchange(hasCalledOut, true)) return;
    isVisible = false;
    Pointer::EndClicks();
    SoundManager::playSound("people_popup_exit");
    CancelCalls();

    GetObject().SetActive(false);
    GamepadGUIController::Close(*this);
    OnClosed();
    if (callback) callback();
}

// Closes the popup by hiding its object, because `OnDisable` then calls `Out`.
void UIGenericPopup::OutSilent() {
    isVisible = false;
    if (GetObject().IsActiveSelf()) GetObject().SetActive(false);
}

void UIGenericPopup::OnDisable() {
    if (!hasCalledOut) Out({});
}

void UIGenericPopup::OnAnimationInEnded() {
    HasINAnimationEnded = true;
    if (callbackIn) callbackIn();
}

Routine UIGenericPopup::AllowCloseScreen() {
    co_await RealSeconds(ignoresInputFor);
    OnAnimationInEnded();
}
