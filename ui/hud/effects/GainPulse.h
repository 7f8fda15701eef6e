// A short pulse of the widget it is on: it swells when something grew and shrinks when something was lost.
#pragma once
#include "platform/scene/Component.h"

class GainPulse : public platform::Component {
public:
    void Play(bool good);
};
