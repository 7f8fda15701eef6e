#include "world/objects/furniture/TBed.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/ComponentType.h"
#include "services/interface/Tutorial.h"
#include "world/objects/FindThing.h"
#include "world/objects/HouseRules.h"

COMPONENT_FROM(TBed, TActionObject)

void TBed::Start() {
    TActionObject::Start();
    SetName("bed");
}

std::vector<MenuData> TBed::Offer() {
    if (!IsPlayerFree()) return {};
    return {Option("OA_Rest", rest).Unless(HouseRules::WhyNotNow())};
}

void TBed::OnActionClicked(int action) {
    NotClickedObject();
    if (action != rest) return;
    PlayerStateManager& player = HouseRules::GetPlayer();
    if (!player.is_action_in_queue(EOrderActions::OA_Rest)) {
        player.EnqueueAction({EOrderActions::OA_Rest, player, platform::Ref<TObject>(this)});
        Tutorial::CompleteObjective(EObjective::Dormir);
    }
    HouseRules::EndTutorialOutline(FindThing<TBed>());  // the tutorial points at the first bed
}
