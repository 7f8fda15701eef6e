#include "ui/framework/UIGenericScreen.h"

#include "platform/core/Log.h"
#include "platform/input/Pointer.h"
#include "platform/resources/Resources.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Control.h"
#include "platform/ui/Focus.h"
#include "platform/ui/Widget.h"
#include "services/messages/Messages.h"
#include "simulation/scene/Game.h"
#include "ui/framework/Hud.h"
#include "ui/framework/UIController.h"
#include "ui/framework/UIOptionsScreen.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/popups/UIMenuConfirmation.h"

using namespace platform;

COMPONENT(UIGenericScreen, parentScreen, StopsTime, DirectDestroyOnIpad)

bool UIGenericScreen::IsShown() const {
    return GetObject().IsActiveSelf();
}

void UIGenericScreen::In(delegate_InFinished) {
    // If the screen is already open, drop its listeners, because opening it adds them again.
    if (IsActive()) SetEnabled(false), SetEnabled(true);
    GetObject().SetActive(true);
    Pointer::EndClicks();  // so that the second click of a double click hits nothing on this screen
    if (Widget* const widget = GetObject().FindComponent<Widget>()) {
        widget->alpha = 0;
        widget->FadeTo(1);
        widget->offset = vec2(0, Style::screenRises);
        widget->MoveTo(vec2(0));
    }
    Hud::CloseMenus();
    if (Game::instance) Game::instance->CheckChangeFloorEvent();
    const Ref<Control> focused = Focus::Get();
    GamepadGUIController::Open(*this, [this] { OnCancel(); });
    // An open question stays above the new screen. Only the pause screen covers it.
    const Ref<UIController> screens = UIController::instance;
    if (screens && screens->globalAlertPopup && screens->globalAlertPopup->isVisible() &&
        !dynamic_cast<UIOptionsScreen*>(this))
        screens->globalAlertPopup->KeepKeys(focused.Get());
    EventMessagingManager::TriggerEvent(EventScreen_IN(this));
}

void UIGenericScreen::Out(delegate_OutFinished callback) {
    if (GetObject().IsDying() || !IsShown()) {
        if (callback) callback();
        return;
    }
    GamepadGUIController::Close(*this);
    Pointer::EndClicks();
    const Ref<UIController> screens = UIController::instance;
    const Ref<UIGenericScreen> self = this;
    GetObject().SetActive(false);
    if (screens && !dynamic_cast<UIOptionsScreen*>(this)) {
        screens->Leave(*this);
        if (DirectDestroyOnIpad) screens->DestroyGenericScreen(*this, true);
    }
    if (Game::instance) Game::instance->CheckChangeFloorEvent();
    if (callback) callback();
    Hud::RefreshMissions();
    if (self) EventMessagingManager::TriggerEvent(EventScreen_OUT(this));
}

void UIGenericScreen::ListenToKey(Event<>& key, std::function<void()> listener) {
    ListenWhileEnabled(key, [this, listener = std::move(listener)] {
        if (GamepadGUIController::HasTheSay(GetObject())) listener();
    });
}
