// One option of a RadialMenu.
#pragma once
#include <functional>

#include "platform/core/Event.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"
#include "ui/widgets/RadialMenu.h"

namespace platform {
class Button;
}  // namespace platform

class RadialMenuOption : public platform::Component {
public:
    using OnButtonClicked = std::function<void(int id)>;
    // Must be set before Init, which uses it without a check.
    platform::Ref<platform::Button> button;
    // A copy of the option, from which RadialMenu also takes the icon and title for its centre.
    RadialMenu::MenuOption data;
    void Init(const RadialMenu::MenuOption& data, OnButtonClicked callback);
    void buttonClicked();

private:
    OnButtonClicked callback;
    // Made by Init; its handler calls buttonClicked on this component.
    platform::Subscription clicked_;
};
