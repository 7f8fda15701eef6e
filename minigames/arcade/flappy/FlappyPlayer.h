// The bird.
#pragma once
#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace platform {
class Body2D;
}

class FlappyPlayer : public platform::Component {
public:
    void OnEnable() override;
    void Update() override;
    void FixedUpdate() override;
    void OnCollisionEnter2D(const platform::Collision2D& collision) override;
    void StartGame();
    void EndGame();
    void AddForceUp();

    platform::Ref<platform::Body2D> rigid;
    float JumpForce = 100;
    platform::vec3 startPosition{0};
};
