// Saves at once when the player turns to another program or minimises the game.
#pragma once
#include "platform/scene/Component.h"

class AppPausedAutoSave : public platform::Component {
public:
    void OnFocus(bool focused) override;
    void OnPause(bool paused) override;
};
