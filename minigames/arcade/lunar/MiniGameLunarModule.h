// The tram that lands.
#pragma once
#include <vector>

#include "platform/core/Math.h"
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class MiniGameLunar;
namespace platform {
class Body2D;
class Particles;
}  // namespace platform

class MiniGameLunarModule : public platform::Component {
public:
    void Awake() override;
    void OnEnable() override;
    void Update() override;
    void FixedUpdate() override;
    void OnCollisionEnter2D(const platform::Collision2D& collision) override;

    void GetReady();  // it hangs high up until the countdown is over
    void StartGame();
    void Success();  // it stands
    void Disable();  // it is gone
    void Explode();
    void Stop();
    void AddForceUp();
    void AddForceLeft();
    void AddForceRight();
    platform::vec2 GetLastVelocity() const { return lastVelocity; }
    void OnNavigate(float up, float down, float left, float right);
    void OnAction() { Up = true; }

    bool Up = false, Left = false, Right = false;  // engines asked for; it holds for one step of the physics

    // ---- Set by its template.
    platform::vec2 gravity{0, -2};
    float JumpForce = 5, sideForce = 3;
    float xMinSpawn = 0, xMaxSpawn = 1;
    float limitVelocityY = 10, limitVelocityX = 5;
    float fuelConsumption = 2;
    std::vector<platform::Ref<platform::Particles>> fxFlames;
    Node goFXExplosion, picture;

private:
    MiniGameLunar& Game() const;
    platform::Body2D& Body() const;
    void AskHands();
    platform::vec2 KeepInPicture(platform::vec2 velocity) const;
    void Burn(platform::vec2 force, float share);
    void ShowFlames(bool shown);
    void Freeze();

    platform::vec2 startingPos{0}, lastVelocity{0};
    bool stoped = false, burns_ = false, fxison = false;
};
