#include "minigames/arcade/invaders/MiniGameInvadersEnemy.h"

#include "minigames/arcade/invaders/MiniGameInvaders.h"
#include "minigames/arcade/invaders/MiniGameInvadersPlayer.h"
#include "platform/core/Random.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/Body2D.h"

using namespace platform;

COMPONENT(MiniGameInvadersEnemy, srcFire, type, prefabFire)

MiniGameInvaders& MiniGameInvadersEnemy::Game() const {
    return *GetObject().FindComponentAbove<MiniGameInvaders>();
}
Body2D& MiniGameInvadersEnemy::Body() const {
    return GetObject().NeedComponent<Body2D>();
}

void MiniGameInvadersEnemy::Init(bool right, float x, float y, int wave, int squadNumber) {
    GetObject().SetLocalPosition({x, y, 0});
    squad = squadNumber;
    dir = right;
    vel = VELOCITY + INC_VEL_WAVE * float(wave);
    if (type == EType::Enemy4) {
        vel *= 2;
        Game().PlaySound("boss_appear");
    }
    Body().SetVelocity({right ? vel : -vel, 0});
}

void MiniGameInvadersEnemy::SetDir(bool right) {
    if (std::exchange(dir, right) == right) return;
    Body().SetVelocity({right ? vel : -vel, 0});
    GetObject().SetLocalPosition(GetObject().GetLocalPosition() - vec3(0, DIST_DOWN, 0));
}

void MiniGameInvadersEnemy::Stop() {
    if (std::exchange(stopped, true)) return;
    lastVel = Body().GetVelocity();
    Body().SetVelocity(vec2(0));
}

float MiniGameInvadersEnemy::GetValue() const {
    constexpr std::array values{10.f, 20.f, 40.f};
    return type == EType::Enemy4 ? 10 * float(Random::Shared().Range(5, 15)) : values.at(std::size_t(type));
}

void MiniGameInvadersEnemy::Update() {
    if (MiniGameAbstract::IsPaused() || Game().end) return Stop();
    if (std::exchange(stopped, false)) Body().SetVelocity(lastVel);
    if (Time::Now() <= nextFire) return;
    const bool isFirst = nextFire == 0;
    nextFire = Time::Now() + Random::Shared().Range(2.f, 5.f);
    if (!isFirst) Fire();
}

// Enemy1 only makes the sound of a shot, Enemy2 shoots straight down, and the others aim at the player.
void MiniGameInvadersEnemy::Fire() {
    constexpr std::array sounds{"enemy_laser1", "enemy_laser2", "enemy_laser3"};
    MiniGameInvaders& game = Game();
    if (type != EType::Enemy1) {
        SceneObject& shot = game.Spawn(prefabFire, game.GetObject().ToLocal(srcFire->GetPosition()));
        vec2 towards(0, -1);
        if (type != EType::Enemy2) {
            towards = vec2(game.player->GetObject().GetPosition() - shot.GetPosition());
            towards = glm::length(towards) < 1e-5f ? vec2(0) : glm::normalize(towards);
        }
        shot.NeedComponent<Body2D>().SetVelocity(towards * VEL_FIRE);
    }
    if (type != EType::Enemy4) game.PlaySound(sounds.at(std::size_t(type)));
}

void MiniGameInvadersEnemy::OnTriggerEnter2D(const Collision2D& collision) {
    if (collision.object->tag != "playerFire" || collision.object->IsDying() || GetObject().IsDying()) return;
    collision.object->Destroy();
    Game().KillEnemy(*this);
}
