// On a bubble over a head: how it comes and goes, by the movements of its Animator.
#pragma once
#include "platform/scene/Component.h"

class Bubble;
namespace platform {
class Animator;
}  // namespace platform

class EmoticonInOut : public platform::Component {
public:
    void emoticonIn();
    void emoticonOut();
    void OnAnimationEvent(std::string_view name, std::string_view value) override;

    platform::Ref<platform::Animator> animator;
    platform::Ref<Bubble> uibubble;  // hears when it is done
};
