// Plays the rhythm game for a script, with real presses: no script can know which buttons are drawn.
#pragma once
#include <optional>

#include "minigames/concert/bola.h"
#include "platform/scene/Component.h"

class StandInMusician : public platform::Component {
public:
    enum class Device { Keys, Mouse, Gamepad, Stick, Finger };

    static void Hire(float secondsLate);  // for every scene of this game; below 0: no more
    static void Hand(Device device);      // else the keys

    void LateUpdate() override;

private:
    std::optional<NoteButton> held_;
};
