// The player's tram, which shoots sugar.
#pragma once
#include <string>
#include <vector>

#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class MiniGameInvaders;

class MiniGameInvadersPlayer : public platform::Component {
public:
    static constexpr float VELOCITY = 3.5f, MIN_POS = -3.5f, MAX_POS = 3.5f, FIRE_VEL = 3,
                           TIME_OF_FIRE = 0.5f;
    static constexpr float PowerUpPoints = 10;

    void OnEnable() override;
    void StartGame();
    void FixedUpdate() override;
    void OnNavigate(float up, float down, float left, float right);
    void OnAction() { Fire_ = true; }
    void Fire();
    void OnTriggerEnter2D(const platform::Collision2D& collision) override;

    bool Left = false, Right = false, Fire_ = false;  // asked for; a step holds for one moment of the physics

    // ---- Set by its template.
    std::string prefabFire;
    Node srcSimpleFire;
    std::vector<Node> srcDoubleFire;

private:
    MiniGameInvaders& Game() const;
    void AskHands();

    float vel = 0;
    double last_shoot = 0;
    bool puDoubleFire = false, puFastFire = false;
};
