// A pad to land on.
#pragma once
#include "platform/core/Enum.h"
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class MiniGameLunarBase : public platform::Component {
public:
    ENUM_IN_CLASS(Etype, int, x1, x2, x3, x4)

    void Init();
    void OnCollisionEnter2D(const platform::Collision2D& collision) override;

    bool landed = false;
    Etype multiplicator = Etype::x1;
    Node referenceText;
    float enterSpeed = 0;
};
