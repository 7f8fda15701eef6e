#include "world/objects/collections/TCollectionConsoles.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/ComponentType.h"
#include "world/objects/HouseRules.h"
#include "world/objects/collections/ShelfOptions.h"

COMPONENT_FROM(TCollectionConsoles, TActionObject)

void TCollectionConsoles::Start() {
    TActionObject::Start();
    SetName("collection_consoles");
}

std::vector<MenuData> TCollectionConsoles::Offer() {
    return AllUnless(HouseRules::WhyNotBeforeOuting(),
                     {Option("OA_Collection_consoles", look), Option("OA_Shop", ShelfOptions::shop)});
}

void TCollectionConsoles::OnActionClicked(int action) {
    NotClickedObject();
    if (action == ShelfOptions::shop) return HouseRules::OpenWebShop(HouseRules::Store::Consoles);
    PlayerStateManager& player = HouseRules::GetPlayer();
    player.EnqueueAction({EOrderActions::OA_Collection, player, platform::Ref<TObject>(this)});
}
