// On a picture of the HUD that belongs to a thing in the scene, as a bubble does to the person below it:
// whoever points at the picture points at the thing. If the thing would open no menu, what lies behind the
// picture counts.
#pragma once
#include <functional>

#include "platform/scene/Component.h"

class TActionObject;

class StandsFor : public platform::Component {
public:
    std::function<TActionObject*()> thing;

    void OnEnable() override;
    void OnDisable() override;
};
