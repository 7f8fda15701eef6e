#include "world/objects/furniture/TLightSwitch.h"

#include <utility>

#include "platform/core/Time.h"
#include "platform/render/Light.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "services/sound/SoundManager.h"
#include "world/atmosphere/DayToNight.h"
#include "world/effects/EmissionCustomizer.h"

using namespace platform;

COMPONENT_FROM(TLightSwitch, TObject, lamps, bulbs)

void TLightSwitch::Start() {
    rocker_ = GetObject().Find("rocker");
    if (bulbs) glow_ = bulbs->AddComponent<EmissionCustomizer>();
    if (lamps)
        for (Light* light : lamps->FindComponents<Light>(false)) lights_.push_back({light, light->power});
    wasDark_ = DayToNight::AreLampsOn();
    TurnLamps(wasDark_);
    Shine(isOn_);
}

void TLightSwitch::Update() {
    const bool isDark = DayToNight::AreLampsOn();
    if (std::exchange(wasDark_, isDark) != isDark) TurnLamps(isDark);
    if (shine_ == float(isOn_)) return;
    constexpr float fades = .5f;  // seconds
    Shine(glm::clamp(shine_ + (isOn_ ? 1 : -1) * Time::Delta() / fades, 0.f, 1.f));
}

void TLightSwitch::ClickedObject(vec3) {
    SoundManager::playSound("light_switch", GetObject().GetPosition(), 0);
    TurnLamps(!isOn_);
}

void TLightSwitch::TurnLamps(bool on) {
    isOn_ = on;
    if (rocker_) rocker_->SetLocalDegrees({on ? 9 : -9, 0, 0});
}

void TLightSwitch::Shine(float part) {
    shine_ = part;
    if (lamps) lamps->SetActive(part > 0);
    for (const Lamp& lamp : lights_)
        if (lamp.light) lamp.light->power = lamp.power * part;
    if (glow_) glow_->Dim(part);
}
