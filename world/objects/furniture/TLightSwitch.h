// A switch on the wall, or a lamp that has its own. Whoever is at home turns the lamps on at dusk and off in
// the morning.
#pragma once
#include <vector>

#include "world/objects/IInteractable.h"
#include "world/objects/TObject.h"

namespace platform {
class Material;
}

class TLightSwitch : public TObject, public IInteractable {
public:
    Node lamps;  // with all that shines
    Node bulbs;  // with the models whose glow goes out with them

    void Start() override;
    void Update() override;
    void ClickedObject(platform::vec3 point) override;
    void NotClickedObject() override {}

private:
    struct Glow {
        std::shared_ptr<platform::Material> material;
        platform::Colour whenOn;
    };
    void FindGlows();
    void TurnLamps(bool on);

    std::vector<Glow> glows_;
    Node rocker_;
    bool wasDark_ = false;
};
