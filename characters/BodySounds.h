// What one hears of a person: their steps, the chair they sit down on, the keys they type on.
#pragma once
#include <string>
#include <string_view>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Animator;
class SoundSource;
}  // namespace platform

class BodySounds : public platform::Component {
public:
    void Start() override;
    void Update() override;
    void OnAnimationEvent(std::string_view name, std::string_view value) override;

private:
    platform::Ref<platform::Animator> animator_;
    platform::Ref<platform::SoundSource> feet_, rest_;
    std::string state_;
};
