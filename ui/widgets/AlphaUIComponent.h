// Fades a widget and everything in it together.
#pragma once
#include "platform/scene/Component.h"

class AlphaUIComponent : public platform::Component {
public:
    void ApplyAlpha(float newAlpha);
};
