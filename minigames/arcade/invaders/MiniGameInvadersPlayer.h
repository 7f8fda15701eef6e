// The player's ship.
#pragma once
#include <string>
#include <vector>

#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class PlayerSoundManager;
namespace platform {
class Body2D;
}

class MiniGameInvadersPlayer : public platform::Component {
public:
    static constexpr float VELOCITY = 3.5f, MIN_POS = -3.5f, MAX_POS = 3.5f, FIRE_VEL = 3,
                           TIME_OF_FIRE = 0.5f;

    void OnEnable() override;
    void OnDisable() override;
    void StartGame();
    void FixedUpdate() override;
    void OnNavigate(float up, float down, float left, float right);
    void OnAction() { Fire_ = true; }
    void Fire();
    void OnTriggerEnter2D(const platform::Collision2D& collision) override;

    bool Left = false, Right = false, Fire_ = false;  // what is asked for
    platform::Ref<platform::Body2D> rigid;
    std::string prefabFire;
    Node srcSimpleFire;
    std::vector<Node> srcDoubleFire;
    float vel = 0, last_shoot = 0;
    bool puDoubleFire = false, puFastFire = false;
    platform::Ref<PlayerSoundManager> sound;
};
