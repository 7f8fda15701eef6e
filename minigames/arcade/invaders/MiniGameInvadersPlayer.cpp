#include "minigames/arcade/invaders/MiniGameInvadersPlayer.h"

#include "minigames/arcade/invaders/MiniGameInvaders.h"
#include "minigames/touch/MinigameSpaceInvadersHandler.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Show.h"
#include "platform/space/Body2D.h"

using namespace platform;

COMPONENT(MiniGameInvadersPlayer, prefabFire, srcSimpleFire, srcDoubleFire)

MiniGameInvaders& MiniGameInvadersPlayer::Game() const {
    return *GetObject().FindComponentAbove<MiniGameInvaders>();
}

void MiniGameInvadersPlayer::OnEnable() {
    for (auto* const button : Game().GetObject().FindComponents<MinigameSpaceInvadersHandler>())
        button->SetMinigameInvadersPlayer(this);
}

void MiniGameInvadersPlayer::StartGame() {
    GetObject().SetActive(true);
    puDoubleFire = puFastFire = false;
    vel = FIRE_VEL;
}

// ---- Moving

void MiniGameInvadersPlayer::OnNavigate(float, float, float left, float right) {
    Left = left > 0;
    Right = right > 0;
}

void MiniGameInvadersPlayer::AskHands() {
    const ArcadeHands& hands = Game().hands;
    float across = hands.stick.x;
    if (const auto pointer = Game().GetPointer()) {
        constexpr float near = VELOCITY * Time::fixedStep;
        const float way = pointer->x - GetObject().GetLocalPosition().x;
        across = std::abs(way) > near ? way : 0;
    }
    if (across != 0) OnNavigate(0, 0, -across, across);
    if (hands.acts) OnAction();
}

void MiniGameInvadersPlayer::FixedUpdate() {
    float speed = 0;
    if (Game().HasStarted() && !MiniGameAbstract::IsPaused()) {
        AskHands();
        const float x = GetObject().GetLocalPosition().x;
        if (Left && !Right && x > MIN_POS) speed = -VELOCITY;
        if (Right && !Left && x < MAX_POS) speed = VELOCITY;
        if (Fire_) Fire();
    }
    GetObject().NeedComponent<Body2D>().SetVelocity({speed, 0});
    Left = Right = false;
}

// ---- Shooting and being hit

void MiniGameInvadersPlayer::Fire() {
    if (Time::Now() < last_shoot + TIME_OF_FIRE) return;  // `Fire_` stays set, so the shot follows later
    Fire_ = false;
    last_shoot = Time::Now();
    const std::vector<Node> from = puDoubleFire ? srcDoubleFire : std::vector{srcSimpleFire};
    for (const Node& source : from)
        Game()
            .Spawn(prefabFire, Game().GetObject().ToLocal(source->GetPosition()))
            .NeedComponent<Body2D>()
            .SetVelocity({0, puFastFire ? 2 * vel : vel});
    Game().PlaySound("player_laser");
}

void MiniGameInvadersPlayer::OnTriggerEnter2D(const Collision2D& collision) {
    MiniGameInvaders& game = Game();
    SceneObject& other = *collision.object;
    if (other.IsDying() || other.tag == "playerFire" || other.tag == "wall" || !game.HasStarted()) return;
    if (other.tag == "powerUp") {
        game.PlaySound("powerup");
        game.AddPartialPoints(PowerUpPoints);
        const bool isFast = other.name.find("Powerup1") != std::string::npos;
        (isFast ? puFastFire : puDoubleFire) = true;
        Show(isFast ? game.pu1 : game.pu2, true);
        return other.Destroy();
    }
    game.PlaySound("player_explosion");
    puDoubleFire = puFastFire = false;
    game.RestartWave();
}
