// One of the three bars that tell how viewers feel: too few videos, posts or appearances make it low and red.
// It is grey until the player can do something about it.
#pragma once
#include <string>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Icon;
class ProgressBar;
}  // namespace platform
class GainPulse;

class ChannelBar : public platform::Component {
public:
    void Begin(float percent);  // a scene does: no particle is on its way
    void SetUnlocked(bool unlocked);
    bool IsUnlocked() const { return isUnlocked_; }
    void SetValue(float percent);  // waits while a particle is on its way
    void WaitForParticle() { isBlocked_ = true; }
    void ParticleArrived(float percent, float change);

    // ---- Set by its template.
    platform::Ref<platform::Icon> icon;
    platform::Ref<platform::ProgressBar> bar;
    platform::Ref<GainPulse> pulse;
    std::string lowValue;  // the balance value below which it is low
    float speedRed = 2;    // how fast it pulses then

    void Start() override;
    void Update() override;

private:
    bool IsLow() const;
    float percent_ = 0, low_ = 0;
    bool isUnlocked_ = true, isBlocked_ = false;
};
