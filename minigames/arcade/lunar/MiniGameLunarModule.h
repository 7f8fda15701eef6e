// The lander.
#pragma once
#include <vector>

#include "platform/core/Math.h"
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class PlayerSoundManager;
namespace platform {
class Body2D;
class Particles;
}  // namespace platform

class MiniGameLunarModule : public platform::Component {
public:
    void Start() override;
    void OnEnable() override;
    void OnDisable() override;
    void Update() override;
    void FixedUpdate() override;
    void OnCollisionEnter2D(const platform::Collision2D& collision) override;

    void StartGame();
    void Success();
    void Disable();
    void Stop();
    void AddForceUp();
    void AddForceLeft();
    void AddForceRight();
    platform::vec2 GetLastVelocity() const { return lastVelocity; }
    void OnNavigate(float up, float down, float left, float right);
    void OnAction() { Up = true; }
    void OnActionUp() { Up = false; }

    bool Up = false, Left = false, Right = false;  // which engines are asked for
    platform::vec3 gravity{0, -2, 0};
    platform::Ref<platform::Body2D> rigid;
    float JumpForce = 5, sideForce = 3;
    float xMinSpawn = 0, xMaxSpawn = 1;
    float limitVelocityY = 10, limitVelocityX = 5;
    float fuelConsumption = 2;
    std::vector<platform::Ref<platform::Particles>> fxFlames;
    Node goFXExplosion;
    platform::vec2 startingPos{0}, lastVelocity{0};
    bool stoped = false, fxison = false;
    platform::Ref<PlayerSoundManager> sound;
};
