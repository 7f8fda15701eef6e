#include "simulation/engine/Door.h"

#include "platform/animation/Animator.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "simulation/engine/Game.h"

COMPONENT(Door)

void Door::Start() {
    animator = GetObject().GetComponent<platform::Animator>();
}

void Door::OnEnable() {
    loaded_ = Game::eventLoadingCompleted.Subscribe([this] { Game::instance->AddPausableElement(*this); });
}

void Door::OnDisable() {
    loaded_ = {};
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
