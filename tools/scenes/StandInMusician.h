// Plays the rhythm game for a script, with real key presses: no script can know which buttons are drawn.
#pragma once
#include "platform/input/Key.h"
#include "platform/scene/Component.h"

class StandInMusician : public platform::Component {
public:
    static void Hire(float secondsLate);  // for every scene of this game; below 0: no more

    void LateUpdate() override;

private:
    platform::Key held_ = platform::Key::None;
};
