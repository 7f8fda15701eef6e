// A ground to land on, with its stops. art/arcade/moon.py makes them.
#pragma once
#include "platform/scene/Component.h"

class MiniGameLunarMap : public platform::Component {
public:
    void Init();
};
