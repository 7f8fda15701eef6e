// A switch on the wall, or a lamp that has its own. Whoever is at home turns the lamps on at dusk and off in
// the morning.
#pragma once
#include <vector>

#include "world/objects/IInteractable.h"
#include "world/objects/TObject.h"

namespace platform {
class Light;
}
class EmissionCustomizer;

class TLightSwitch : public TObject, public IInteractable {
public:
    Node lamps;  // with all that shines
    Node bulbs;  // with the models whose glow goes out with them

    void Start() override;
    void Update() override;
    void ClickedObject(platform::vec3 point) override;
    void NotClickedObject() override {}

private:
    void TurnLamps(bool on);
    void Shine(float part);

    struct Lamp {
        platform::Ref<platform::Light> light;
        float power;
    };
    std::vector<Lamp> lights_;
    platform::Ref<EmissionCustomizer> glow_;  // of the bulbs
    Node rocker_;
    bool wasDark_ = false, isOn_ = false;
    float shine_ = 0;  // 0 to 1: a room's light doesn't jump
};
