#include "world/objects/ways/TEventExiter.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/ComponentType.h"
#include "services/startup/Loader.h"
#include "world/objects/HouseRules.h"

COMPONENT_FROM(TEventExiter, TActionObject)

static constexpr int enterCinema = 0, leave = 1;

void TEventExiter::ClickedObject(platform::vec3 point) {
    if (!IsPlayerFree()) return;
    TActionObject::ClickedObject(point);
    if (Loader::Here().topic == SceneKind::Topic::Films)
        OpenMenu(point, {Option("_door_event_photocall", enterCinema)});
    else
        OpenMenu(point, {Option("_door_event_photocall_present", leave)});
}

void TEventExiter::OnActionClicked(int action) {
    NotClickedObject();
    if (action != enterCinema && action != leave) return;
    PlayerStateManager& player = HouseRules::GetPlayer();
    player.EnqueueAction(
        {action == leave ? EOrderActions::OA_PhotocallExit : EOrderActions::OA_PhotocallEnter, player,
         platform::Ref<TObject>(this)});
}
