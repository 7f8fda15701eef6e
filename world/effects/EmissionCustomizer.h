// On what has lamps or lit surfaces: they glow while it is enabled, and are dark while it isn't.
#pragma once
#include <memory>
#include <vector>

#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace platform {
class Material;
}

class EmissionCustomizer : public platform::Component {
public:
    void Dim(float part);  // of how they glow when on

    void Awake() override;
    void OnEnable() override { Shine(part_); }
    void OnDisable() override { Shine(0); }

private:
    void Shine(float part);

    struct Glow {
        std::shared_ptr<platform::Material> material;
        platform::Colour whenOn;
    };
    std::vector<Glow> glows_;
    float part_ = 1;
};
