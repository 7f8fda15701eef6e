// A stop to land at.
#pragma once
#include "platform/core/Enum.h"
#include "platform/scene/Component.h"

namespace platform {
class SpriteRenderer;
}

class MiniGameLunarBase : public platform::Component {
public:
    ENUM_IN_CLASS(Etype, int, x1, x2, x3, x4)

    void Init();
    void OnCollisionEnter2D(const platform::Collision2D& collision) override;

    Etype multiplicator = Etype::x1;
    platform::Ref<platform::SpriteRenderer> sign;  // says it

    bool landed = false;  // or crashed: only the first touch counts
    float enterSpeed = 0;
};
