/*
 * Sets up a tab's button and its two signs. Init blocks or frees the button, shows the lock to
 * match, clears the tick and connects the action. Whether the tab is locked or ticked is read back
 * from the signs.
 */
#include "ui/widgets/UINavigationButton.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"

COMPONENT(UINavigationButton, _check, _locked)

platform::Button* UINavigationButton::Button() {
    // Looked up on first use and kept, so it works before any Init.
    if (!_button) _button = GetObject().GetComponent<platform::Button>();
    return _button.Get();
}
bool UINavigationButton::IsLocked() const {
    return _locked && _locked->IsActiveSelf();
}
bool UINavigationButton::IsChecked() const {
    return _check && _check->IsActiveSelf();
}

void UINavigationButton::Init(bool locked, std::function<void()> action) {
    Button()->interactable = !locked;
    ActiveLocker(locked);
    ActiveChecker(false);
    // A locked tab gets no action, so unlocking it takes another Init with locked false.
    if (!locked && action) clicks_.push_back(Button()->clicked.Subscribe(std::move(action)));
}
// Only the sign changes here; the button's pressability is set in Init.
void UINavigationButton::ActiveLocker(bool shown) {
    Show(_locked, shown);
}
void UINavigationButton::ActiveChecker(bool shown) {
    Show(_check, shown);
}
