// A switch on the wall. Whoever is at home turns the lamps on at dusk and off in the morning.
#pragma once
#include "world/objects/IInteractable.h"
#include "world/objects/TObject.h"

class TLightSwitch : public TObject, public IInteractable {
public:
    Node lamps;  // with all that shines

    void Start() override;
    void Update() override;
    void ClickedObject(platform::vec3 point) override;
    void NotClickedObject() override {}

private:
    void TurnLamps(bool on);

    Node rocker_;
    bool wasDark_ = false;
};
