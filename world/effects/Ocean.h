// Moves the waves.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
class Renderer;
}

class Ocean : public platform::Component {
public:
    void Update() override;

    platform::Ref<platform::Renderer> water;
};
