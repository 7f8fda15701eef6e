// Lets an animation put its object away.
#pragma once
#include "platform/scene/Component.h"

class AnimationEventListener : public platform::Component {
public:
    void Disable();
    void OnAnimationEvent(std::string_view name, std::string_view value) override;
};
