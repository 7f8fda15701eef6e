#include "minigames/restaurant/RivalAI.h"

#include "characters/machine/BasePlayerState.h"
#include "characters/machine/CharacterMoveTo.h"
#include "characters/machine/PlayerStateManager.h"
#include "minigames/restaurant/DesafioCocina.h"
#include "platform/core/Random.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/space/NavAgent.h"

using namespace platform;

COMPONENT(RivalAI)

void RivalAI::Init() {
    cook_ = GetObject().GetComponent<PlayerStateManager>();
    cook_->SetEnabled(false);  // the rival takes no orders, but is moved by Patrol
    _aiAgent = GetObject().GetComponent<NavAgent>();
    _aiAgent->acceleration = 1000;
    _aiAgent->turnSpeed = 720;
    _aiAgent->stoppingDistance = .2f;
    _aiAgent->turnsObject = true;
    ActiveAgent(false, 0);
    StartRoutine(Patrol());
}

void RivalAI::ActiveAgent(bool active, float speed) {
    _aiAgent->SetEnabled(active);
    _aiAgent->speed = speed;
}

void RivalAI::Update() {
    if (!cook_) return;
    const float speed = _aiAgent->IsEnabled() ? glm::length(_aiAgent->GetVelocity()) : 0;
    cook_->AnimatorSetTrigger(speed > .01f ? "walk" : "idle");
    cook_->AnimatorSetFloat("vely", speed);
    if (piece_ && speed <= .01f)
        cook_->currentState->TurnTo(TurnTowards((*piece_ - cook_->GetObject().GetPosition()) * vec3(1, 0, 1)),
                                    6);
}

// True if another cook is at that place. The rival would wait beside them, or push them away from their pan.
static bool IsTaken(vec3 place) {
    constexpr float room = .6f;  // metres between two cooks
    return std::ranges::any_of(DesafioCocina::Instance->m_walkers, [place](const Character& cook) {
        return glm::distance(cook->GetObject().GetPosition(), place) < room;
    });
}

Routine RivalAI::Patrol() {
    for (std::size_t path = 0;; path = (path + 1) % m_paths.size())
        for (const vec3 piece : m_paths[path]) {
            co_await Until([this] { return _aiAgent->IsEnabled(); });
            const vec3 place = DesafioCocina::Instance->GetNearestPosition(piece);
            _aiAgent->SetDestination(place);
            piece_ = piece;
            do co_await NextFrame();
            while (_aiAgent->IsEnabled() && !_aiAgent->HasArrived() && !IsTaken(place));
            if (_aiAgent->HasArrived()) co_await Seconds(3 + Random::Looks().Range(1.f, 2.f));
        }
}
