/*
 * Adds one to the "users" of a thing's Animator when a state begins, and takes it off when the
 * state ends, the hook is disabled or the state is entered again, so several hooks can count on
 * one thing.
 */
#include "characters/animation/UsesThing.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/ComponentType.h"
#include "world/objects/consoles/TConsole.h"
#include "world/objects/furniture/TTelevision.h"

using namespace platform;

COMPONENT(UsesThing)

void UsesThing::OnStateEnter(Animator&, const Animator::State&, int) {
    LetGo();
    const PlayerStateManager* person = GetObject().FindComponentAbove<PlayerStateManager>();
    const TObject* thing = person ? person->currentObject.Get() : nullptr;
    if (const auto* console = dynamic_cast<const TConsole*>(thing))
        thing = console->associatedTelevision.Get();
    thing_ = thing ? thing->GetObject().GetComponent<Animator>() : nullptr;
    if (thing_) thing_->SetWhole("users", thing_->GetWhole("users") + 1);
}

void UsesThing::OnStateExit(Animator&, const Animator::State&, int) {
    LetGo();
}

void UsesThing::OnDisable() {
    LetGo();
}

void UsesThing::LetGo() {
    if (thing_) thing_->SetWhole("users", thing_->GetWhole("users") - 1);
    // Emptied, so that an exit followed by disabling takes off just one user.
    thing_ = nullptr;
}
