#include "ui/hud/ChannelBar.h"

#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "services/texts/LocaleManager.h"
#include "ui/hud/effects/GainPulse.h"

using namespace platform;

COMPONENT(ChannelBar, icon, bar, pulse, lowValue, speedRed)

void ChannelBar::Start() {
    low_ = float(LocaleManager::getBalanceValue(lowValue));
}

void ChannelBar::Begin(float percent) {
    ParticleArrived(percent, 0);
}

void ChannelBar::SetUnlocked(bool unlocked) {
    if (unlocked == isUnlocked_) return;
    isUnlocked_ = unlocked;
    icon->grey = !unlocked;
    icon->alpha = unlocked ? 1 : .5f;
    bar->MoveTo(unlocked ? percent_ / 100 : 0, 0);
}

void ChannelBar::SetValue(float percent) {
    if (isBlocked_) return;
    percent_ = percent;
    bar->MoveTo(isUnlocked_ ? percent / 100 : 0);
    bar->fill = Style::accent;
}

void ChannelBar::ParticleArrived(float percent, float change) {
    isBlocked_ = false;
    SetValue(percent);
    if (change != 0 && pulse) pulse->Play(change > 0);
}

bool ChannelBar::IsLow() const {
    return isUnlocked_ && !isBlocked_ && percent_ < low_;
}

void ChannelBar::Update() {
    if (!IsLow()) return;
    const float time = std::fmod(float(Time::RealNow()) * speedRed, 2.f);
    const float pulse = 1 - std::abs(time - 1);
    // Change the colour only in steps, because the bar is painted again for each new colour.
    bar->fill = Style::badFill.Alpha(.3f + .7f * std::round(pulse * 10) / 10);
}
