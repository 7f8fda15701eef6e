// A tab that can be locked, or ticked as done.
#pragma once
#include <functional>
#include <vector>

#include "platform/core/Event.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Button;
class SceneObject;
}  // namespace platform

class UINavigationButton : public platform::Component {
public:
    platform::Ref<platform::SceneObject> _check, _locked;
    // This name hides the class Button inside this type, so the class needs its platform:: prefix
    // here.
    platform::Button* Button();
    // Reads whether the sign is active; false if there is no sign.
    bool IsLocked() const;
    bool IsChecked() const;
    void Init(bool locked, std::function<void()> action);
    void ActiveLocker(bool shown);
    void ActiveChecker(bool shown);

private:
    platform::Ref<platform::Button> _button;
    // Init adds one for each unlocked call that brings an action.
    std::vector<platform::Subscription> clicks_;
};
