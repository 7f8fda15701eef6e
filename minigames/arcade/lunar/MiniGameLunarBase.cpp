/*
 * Judges the tram's touch on a stop. The first touch in a started game is weighed by its falling
 * speed and the side it came from, then reported to MiniGameLunar, which must hear LunarLanded
 * before EndRound. Init makes the stop ready for another round.
 */
#include "minigames/arcade/lunar/MiniGameLunarBase.h"

#include "minigames/arcade/lunar/MiniGameLunar.h"
#include "minigames/arcade/lunar/MiniGameLunarModule.h"
#include "platform/core/Text.h"
#include "platform/render/SpriteRenderer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/Body2D.h"

using namespace platform;

COMPONENT(MiniGameLunarBase, multiplicator, sign)

static constexpr float worstLanding = 40, lossPerSpeed = 83.33333f, hitsTheSide = 1000000;

void MiniGameLunarBase::Init() {
    landed = false;
    sign->texture = Texture::Load(Join("New_GUI/UIMiniGame/lunar/stop_", NameOf(multiplicator)));
}

void MiniGameLunarBase::OnCollisionEnter2D(const Collision2D& collision) {
    auto* const module = collision.object->FindComponentAbove<MiniGameLunarModule>();
    auto& game = *GetObject().FindComponentAbove<MiniGameLunar>();
    if (landed || !module || !game.HasStarted()) return;
    landed = true;
    // Taken from the module, since the impact may already have changed the body's own velocity.
    enterSpeed = std::abs(module->GetLastVelocity().y);
    if (!collision.contacts.empty()) {
        const vec2 normal = collision.contacts.front().normal;
        // A mostly sideways normal, or one pointing up, gets a speed that fails the test below.
        if (std::abs(normal.x) > std::abs(normal.y) || normal.y > 0) enterSpeed = hitsTheSide;
    }
    // Speeds up to 0.72 pass: 0.5 leaves about 58, while 0.8 leaves about 33 and is a crash.
    if (100 - lossPerSpeed * enterSpeed >= worstLanding) {
        game.LunarLanded(true, float(multiplicator) + 1);
    } else {
        game.LunarLanded(false, 1);
        module->Explode();
    }
    game.EndRound();
}
