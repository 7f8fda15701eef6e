// A short pulse on something of the HUD: green when it grew, red when it shrank.
#pragma once
#include "platform/scene/Component.h"

class GainPulse : public platform::Component {
public:
    void Play(bool good);
};
