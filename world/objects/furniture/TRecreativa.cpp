#include "world/objects/furniture/TRecreativa.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/ComponentType.h"
#include "world/objects/HouseRules.h"

COMPONENT_FROM(TRecreativa, TActionObject, miniGameType)

void TRecreativa::ClickedObject(platform::vec3 point) {
    HouseRules::EndTutorialOutline(this);
    TActionObject::ClickedObject(point);
}

std::vector<MenuData> TRecreativa::Offer() {
    if (!IsPlayerFree()) return {};
    return {Option("OA_Play", 0)};
}

void TRecreativa::OnActionClicked(int action) {
    NotClickedObject();
    if (action != 0) return;
    PlayerStateManager& player = HouseRules::GetPlayer();
    player.EnqueueAction({EOrderActions::OA_Recreativa, player, platform::Ref<TObject>(this)});
}
