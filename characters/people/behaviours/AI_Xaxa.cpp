#include "characters/people/behaviours/AI_Xaxa.h"

#include <vector>

#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Random.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Ui.h"
#include "simulation/engine/Engine.h"
#include "world/objects/FindThing.h"
#include "world/objects/TActionObject.h"
#include "world/objects/ways/TDoor.h"

using namespace platform;
using enum EPlayerStates;

COMPONENT(AI_Xaxa)

void AI_Xaxa::OnEnable() {
    manager = GetObject().GetComponent<PlayerStateManager>();
    StartRoutine(cUpdate(*this));
}

static bool IsIdle(const PlayerStateManager& visitor) {
    return visitor.currentStateEnum == PS_Idle && visitor.currentAction == EPlayerActions::PA_None;
}

// Sends the visitor to a random place whose name contains "dace". At present, no scene has such a place, so
// the visitor stays where they are.
static void SendToItsPlace(PlayerStateManager& visitor) {
    std::vector<TActionObject*> places;
    FindThing<TActionObject>([&](TActionObject& one) {
        if (one.trStart && one.GetObject().name.find("dace") != std::string::npos) places.push_back(&one);
        return false;
    });
    if (places.empty()) return;
    TActionObject* const place = places[Random::Shared().Index(places.size())];
    visitor.BeginNow({EOrderActions::OA_None, visitor, Ref<TObject>(place), place->trStart->GetPosition()},
                     PS_Idle, EPlayerActions::PA_Goto);
}

Routine AI_Xaxa::cUpdate(Ref<AI_Xaxa> self) {
    const auto isReady = [&self] {
        return !self ||
               (Game::instance && !Game::instance->player.empty() && self->manager && IsIdle(*self->manager));
    };
    co_await Until(isReady);
    if (!self) co_return;
    const Ref<PlayerStateManager> player = Game::instance->player.front();
    player->PauseAllOrders_CancelOthers();
    Ui::HideAllScreens();
    player->AnimatorSetTrigger("headache");
    SendToItsPlace(*self->manager);

    co_await Until(isReady);
    if (!self) co_return;
    const float leaves = Engine::Get()->current_day + Random::Shared().Range(.05f, .3f);
    co_await Until([&] { return !self || Engine::Get()->current_day >= leaves; });
    co_await Until(isReady);
    if (!self) co_return;
    self->manager->BeginNow({EOrderActions::OA_None, self->manager, Ref<TObject>(FindThing<TDoor>())},
                            PS_ExitHouse, EPlayerActions::PA_ExitHouse);
    if (player) player->AnimatorSetTrigger("idle");
}
