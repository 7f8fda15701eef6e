// A button on the screen that plays a minigame, for fingers.
#pragma once
#include "minigames/touch/HandlerButtonType.h"
#include "platform/scene/Component.h"

class MinigameBaseHandler : public platform::Component {
public:
    HandlerButtonType buttonType = HandlerButtonType::HBT_UP;

protected:
    void WarnOfNoGame(std::string_view game) const;
};
