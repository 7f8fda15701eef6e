#include "simulation/scene/Door.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/animation/Animator.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "simulation/scene/AnybodyHere.h"

COMPONENT(Door)

static constexpr float doorway = .3f, fewSteps = 1.5f;  // metres from the door

void Door::Start() {
    animator = GetObject().GetComponent<platform::Animator>();
}

// Keeps the door open while somebody walks through it or waits outside.
void Door::Update() {
    const bool isPassed = IsSomebodyPassing();
    if (animator && isPassed != std::exchange(isPassed_, isPassed)) animator->SetFlag("isPassed", isPassed);
}

bool Door::IsSomebodyPassing() const {
    return Game::instance && IsAnybodyHere([this](const PlayerStateManager& person) {
               const platform::vec3 place = GetObject().ToLocal(person.GetObject().GetPosition());
               const bool leaves = person.currentStateEnum == EPlayerStates::PS_ExitHouse &&
                                   person.currentOrder != EOrderActions::OA_Eat;
               return glm::length(place) < fewSteps && (leaves || place.z < doorway);
           });
}

void Door::OnEnable() {
    ListenWhileEnabled(Game::eventLoadingCompleted, [this] { Game::instance->AddPausableElement(*this); });
}

void Door::OpenDoor() {
    if (animator) animator->SetTrigger("opendoor");
}

void Door::OnPause() {
    if (animator) animator->speed = 0;
}

void Door::OnResum() {
    if (animator) animator->speed = 1;
}
