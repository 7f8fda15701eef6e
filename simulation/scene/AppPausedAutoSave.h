// Saves at once when the player turns to another program, minimises the game or closes it.
#pragma once
#include "platform/scene/Component.h"

class AppPausedAutoSave : public platform::Component {
public:
    void Awake() override;
    void OnFocus(bool focused) override;
    void OnPause(bool paused) override;

private:
    bool LetsClose();
    platform::Routine CloseWhenLoaded();
    bool isWaiting_ = false;  // for the next scene
    bool isAsking_ = false;   // whether to leave without saving
};
