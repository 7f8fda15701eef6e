// A source that holds its breath while the game is paused.
#pragma once

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class SoundSource;
}  // namespace platform

class PlayerSound : public platform::Component {
public:
    platform::Ref<platform::SoundSource> ac;  // none: its own
    void OnEnable() override;
};
