#include "world/objects/ways/TEventExiter.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/ComponentType.h"
#include "services/startup/Loader.h"
#include "world/objects/FindThing.h"
#include "world/objects/HouseRules.h"
#include "world/objects/outside/TPoseFor.h"

COMPONENT_FROM(TEventExiter, TActionObject)

static constexpr int enterCinema = 0, leave = 1;

std::vector<MenuData> TEventExiter::Offer() {
    if (!IsPlayerFree()) return {};
    const TPoseFor* carpet = FindThing<TPoseFor>();
    const Refusal rope = RefuseIf(carpet && !carpet->userPosed, "refused_pose");
    if (Loader::Here().topic == SceneKind::Topic::Films)
        return {Option("_door_event_photocall", enterCinema).Unless(rope)};
    else
        return {Option("_door_event_photocall_present", leave).Unless(rope)};
}

void TEventExiter::OnActionClicked(int action) {
    NotClickedObject();
    if (action != enterCinema && action != leave) return;
    PlayerStateManager& player = HouseRules::GetPlayer();
    player.EnqueueAction(
        {action == leave ? EOrderActions::OA_PhotocallExit : EOrderActions::OA_PhotocallEnter, player,
         platform::Ref<TObject>(this)});
}

void TEventExiter::Leave() {
    if (!HouseRules::IsOrdered(EOrderActions::OA_PhotocallExit)) OnActionClicked(leave);
}
