// The player's Vidstar looks after itself: it eats when it is starving, and goes to bed when it is worn out.
// See PlayerStateManager.h.
#include "characters/machine/PlayerStateManager.h"
#include "services/interface/Tutorial.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/FoodDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/FindThing.h"
#include "world/objects/furniture/TBed.h"
#include "world/objects/furniture/TFreezer.h"
#include "world/objects/people/UnexpectedIntruders.h"
#include "world/objects/ways/TDoor.h"

using namespace platform;

namespace {

constexpr float between = .2f;  // game days of idling before the star looks after itself
constexpr float needy = 19;     // below this hunger or energy, something must be done

}  // namespace

void PlayerStateManager::CheckIdle() {
    const Ref<Game>& game = Game::instance;
    const Ref<Engine> engine = Engine::Get();
    if (!game || !engine || game->place || !Loader::IsInHouse() || !vidstar ||
        vidstar != engine->vidstar.get())
        return;
    timeIdle += engine->delta_time;
    if (timeIdle < between || engine->unexpectedIntruders->IsThereIntruder() || Tutorial::IsRunning()) return;

    if (vidstar->hunger() < needy) {
        PauseAllOrders_CancelOthers();
        timeIdle = 0;
        const bool eatsAtHome = game->num_house != 0;
        if (eatsAtHome && FoodDAO::GetOwnedFoods().empty()) return;
        TObject* const where = eatsAtHome ? static_cast<TObject*>(FindThing<TFreezer>()) : FindThing<TDoor>();
        autoEat = EnqueueAction(OrderQueue(EOrderActions::OA_Eat, *this, where));
        foodToEat = nullptr;
    } else if (vidstar->energy() < needy && !QueueContainsAction(EOrderActions::OA_Rest)) {
        PauseAllOrders_CancelOthers();
        timeIdle = 0;
        EnqueueAction(OrderQueue(EOrderActions::OA_Rest, *this, FindThing<TBed>()));
    }
}
