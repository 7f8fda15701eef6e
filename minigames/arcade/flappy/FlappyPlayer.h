// The goose.
#pragma once
#include "platform/core/Math.h"
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class MiniGameFlappy;
namespace platform {
class Body2D;
}

class FlappyPlayer : public platform::Component {
public:
    void Awake() override;
    void Update() override;
    void FixedUpdate() override;
    void OnCollisionEnter2D(const platform::Collision2D& collision) override;
    void StartGame();
    void EndGame();
    void AddForceUp();

    float JumpForce = 100;
    Node picture;  // looks where it flies

private:
    MiniGameFlappy& Game() const;
    platform::Body2D& Body() const;
    platform::vec3 startPosition{0};
};
