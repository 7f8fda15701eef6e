// Three balloons that rise one after the other.
#pragma once
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Animator;
}

class globosTiming : public platform::Component {
public:
    void globo1();
    void globo2();
    void globo3();

    void OnAnimationEvent(std::string_view name, std::string_view value) override;

    // ---- Set by its template.
    platform::Ref<platform::Animator> animGlobo1, animGlobo2, animGlobo3;
};
