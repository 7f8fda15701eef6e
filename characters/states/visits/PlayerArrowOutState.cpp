#include "characters/states/visits/PlayerArrowOutState.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "platform/scene/SceneObject.h"
#include "simulation/engine/Engine.h"
#include "world/objects/FindThing.h"
#include "world/objects/people/UnexpectedIntruders.h"
#include "world/objects/ways/TWindow.h"

using namespace platform;

STATE(PlayerArrowOutState, PS_ArrowOut)

PlayerArrowOutState::PlayerArrowOutState(PlayerStateManager& manager)
    : BaseArrowState(manager, {"out", "anim_arrow_out"}) {}

void PlayerArrowOutState::OnUpdate() {
    const TWindow* window = FindThing<TWindow>();
    if (window && window->trEndInner) TurnTo(TurnTowards(window->trEndInner->GetForward()), 10);
    if (!HasBegun()) return;
    if (window && window->trStartOuter) PullTo(*window->trStartOuter, 15, 0);
    if (!IsDone()) return;
    std::erase_if(Game::instance->friends, [this](const auto& one) { return one == &manager; });
    Engine::Get()->unexpectedIntruders->ResetArrow();
    manager.pause = true;  // no more updates until the object is gone
    manager.GetObject().Destroy();
}
