// A switch on the wall, or a lamp that has its own. Whoever is at home turns the lamps on at dusk and off in
// the morning.
#pragma once
#include "world/objects/IInteractable.h"
#include "world/objects/TObject.h"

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

    platform::Ref<EmissionCustomizer> glow_;  // of the bulbs
    Node rocker_;
    bool wasDark_ = false;
};
