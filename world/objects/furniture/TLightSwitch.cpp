#include "world/objects/furniture/TLightSwitch.h"

#include "platform/render/Material.h"
#include "platform/render/Renderer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "services/sound/SoundManager.h"
#include "world/atmosphere/DayToNight.h"

COMPONENT_FROM(TLightSwitch, TObject, lamps, bulbs)

void TLightSwitch::Start() {
    rocker_ = GetObject().Find("rocker");
    FindGlows();
    wasDark_ = DayToNight::AreLampsOn();
    TurnLamps(wasDark_);
}

void TLightSwitch::FindGlows() {
    if (!bulbs) return;
    for (platform::Renderer* renderer : bulbs->FindComponents<platform::Renderer>())
        for (int i = 0; i < renderer->CountMaterials(); ++i) {
            if (!renderer->GetSharedMaterial(i).Has("_EmissionColor")) continue;
            const platform::Colour whenOn = renderer->GetMaterial(i).GetColour("_EmissionColor");
            glows_.push_back({renderer->GetSharedMaterials()[std::size_t(i)], whenOn});
        }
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
    for (const Glow& glow : glows_)
        glow.material->SetColour("_EmissionColor", on ? glow.whenOn : platform::Colour{0, 0, 0, 1});
    if (rocker_) rocker_->SetLocalDegrees({on ? 9 : -9, 0, 0});
}
