// What is on or off: Toggle and CheckBox. In a SwitchGroup only one can be on.
//     music->switched.Subscribe([](bool on) { ... });
#pragma once
#include "platform/ui/Control.h"

namespace platform {

class Switch : public Control {
public:
    Switch() = default;

    Look<bool> on{this, false};
    Event<bool> switched;  // by the player, not by setting `on`

protected:
    void OnClicked() override;
    float OnAmount();  // 0 to 1, moving

private:
    float amount_ = -1;
    bool target_ = false;
    Tweens::Id tween_ = 0;
};

class SwitchGroup : public Component {
public:
    bool mayBeNone = false;  // may the player switch off the one that is on?
};

}  // namespace platform
