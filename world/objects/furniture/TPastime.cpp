#include "world/objects/furniture/TPastime.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/ComponentType.h"
#include "services/interface/Tutorial.h"
#include "world/objects/HouseRules.h"

COMPONENT_FROM(TPastime, TActionObject, order, trigger, sound, seconds, held)

void TPastime::Start() {
    TActionObject::Start();
    SetName(platform::NameOf(order));
}

void TPastime::ClickedObject(platform::vec3 point) {
    if (!BeginMenu() || Tutorial::IsRunning() || HouseRules::HasPlans()) return;
    OpenMenu(point, {Option(platform::NameOf(order), 0, !HouseRules::IsPartyGoing())});
}

void TPastime::OnActionClicked(int action) {
    NotClickedObject();
    PlayerStateManager& player = HouseRules::GetPlayer();
    if (action == 0) player.EnqueueAction({order, player, platform::Ref<TObject>(this)});
}
