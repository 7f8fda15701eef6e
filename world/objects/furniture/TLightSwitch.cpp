#include "world/objects/furniture/TLightSwitch.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "services/sound/SoundManager.h"
#include "world/atmosphere/DayToNight.h"
#include "world/effects/EmissionCustomizer.h"

COMPONENT_FROM(TLightSwitch, TObject, lamps, bulbs)

void TLightSwitch::Start() {
    rocker_ = GetObject().Find("rocker");
    if (bulbs) glow_ = bulbs->AddComponent<EmissionCustomizer>();
    wasDark_ = DayToNight::AreLampsOn();
    TurnLamps(wasDark_);
}

void TLightSwitch::Update() {
    if (DayToNight::AreLampsOn() == wasDark_) return;
    wasDark_ = !wasDark_;
    TurnLamps(wasDark_);
}

void TLightSwitch::ClickedObject(platform::vec3) {
    SoundManager::playSound("light_switch", GetObject().GetPosition(), 0);
    TurnLamps(lamps && !lamps->IsActive());
}

void TLightSwitch::TurnLamps(bool on) {
    if (lamps) lamps->SetActive(on);
    if (glow_) glow_->SetEnabled(on);
    if (rocker_) rocker_->SetLocalDegrees({on ? 9 : -9, 0, 0});
}
