// The light of a house by the hour of the game's day.
#pragma once
#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace platform {
class Animator;
}

class DayToNight : public platform::Component {
public:
    static bool isNight(float day);  // from 22 to 7
    static bool AreLampsOn();        // from half past six in the evening to seven in the morning

    platform::Colour colorAmbient;
    float ambientIntensity = .8f;
    bool skipDayTime = false;  // its animation stays as it is

    void Start() override;
    void Update() override;
    void LateUpdate() override;

private:
    platform::Ref<platform::Animator> anim;
    float shown_ = -1;  // the part of the day whose light is on
};
