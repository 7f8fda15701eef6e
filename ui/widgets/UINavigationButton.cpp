#include "ui/widgets/UINavigationButton.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Button.h"

COMPONENT(UINavigationButton, _check, _locked)

platform::Button* UINavigationButton::Button() {
    return UNBUILT;
}
bool UINavigationButton::IsLocked() const {
    return UNBUILT;
}
bool UINavigationButton::IsChecked() const {
    return UNBUILT;
}
void UINavigationButton::Init(bool locked, std::function<void()> action) {
    UNBUILT;
}
void UINavigationButton::ActiveLocker(bool shown) {
    UNBUILT;
}
void UINavigationButton::ActiveChecker(bool shown) {
    UNBUILT;
}
