// On what has lamps or lit surfaces: how much they glow.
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

private:
    struct Glow {
        std::shared_ptr<platform::Material> material;
        platform::Colour whenOn;
    };
    std::vector<Glow> glows_;
};
