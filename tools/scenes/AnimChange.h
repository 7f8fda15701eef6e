// Each click plays the other one of two movements.
#pragma once
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Animator;
}

class AnimChange : public platform::Component {
public:
    // ---- Set by its template.
    platform::Ref<platform::Animator> anim;

    void Update() override;

private:
    bool change = false;
};
