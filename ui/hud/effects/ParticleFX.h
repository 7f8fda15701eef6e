// One of the little icons that fly to the HUD.
#pragma once
#include <functional>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Label;
}

class ParticleFX : public platform::Component {
public:
    using OnAnimFinish = std::function<void()>;
    OnAnimFinish callback;

    // ---- Set by its template.
    platform::Ref<platform::Label> text;

    void OnDisable() override;
};
