// One invader.
#pragma once
#include <string>

#include "platform/core/Enum.h"
#include "platform/core/Math.h"
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class MiniGameInvaders;
namespace platform {
class Body2D;
}

class MiniGameInvadersEnemy : public platform::Component {
public:
    ENUM_IN_CLASS(EType, int, Enemy1, Enemy2, Enemy3, Enemy4)
    static constexpr float DIST_DOWN = 0.25f, VELOCITY = 1, INC_VEL_WAVE = 0.2f, VEL_FIRE = 3;

    void Init(bool right, float x, float y, int wave, int squadNumber);
    void SetDir(bool right);
    void Stop();
    void Fire();
    float GetValue() const;  // that of the fourth kind is drawn anew each time

    void Update() override;
    void OnTriggerEnter2D(const platform::Collision2D& collision) override;

    // ---- Set by its template.
    Node srcFire;
    EType type = EType::Enemy1;
    std::string prefabFire;

    int squad = 0;     // -1: the special one
    bool dir = false;  // to the right

private:
    MiniGameInvaders& Game() const;
    platform::Body2D& Body() const;

    double nextFire = 0;
    float vel = 0;
    bool stopped = false;
    platform::vec2 lastVel{0};
};
