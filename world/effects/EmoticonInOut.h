// The feeling in a bubble above somebody's head comes and goes.
#pragma once
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class Bubble;

class EmoticonInOut : public platform::Component {
public:
    void emoticonIn();
    void emoticonOut();
    void emoticonDisabled();
    void OnCompleteIn();  // called by its animations
    void OnCompleteHide();
    void OnAnimationEvent(std::string_view name, std::string_view value) override;

    platform::Ref<platform::Animator> animator;
    platform::Ref<Bubble> uibubble;
};
