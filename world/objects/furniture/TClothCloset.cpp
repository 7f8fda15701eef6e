#include "world/objects/furniture/TClothCloset.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/ComponentType.h"
#include "services/interface/Tutorial.h"
#include "simulation/engine/Engine.h"
#include "simulation/vidstar/ProgressController.h"
#include "world/objects/HouseRules.h"

COMPONENT_FROM(TClothCloset, TActionObject)

static constexpr int changeClothes = 0, buyClothes = 1;

void TClothCloset::Start() {
    TActionObject::Start();
    SetName("mirror");
}

std::vector<MenuData> TClothCloset::Offer() {
    using enum ProgressController::ProgressElement;
    if (!IsPlayerFree()) return {};
    std::vector<MenuData> options{Option("OA_ChangeAppearance", changeClothes)};
    if (!Tutorial::IsRunning() && Engine::Get()->progress->CheckProgressElement(ClothShop))
        options.push_back(Option("buy_clothes", buyClothes));
    return options;
}

void TClothCloset::OnActionClicked(int action) {
    NotClickedObject();
    if (action == buyClothes) return HouseRules::OpenWebShop(HouseRules::Store::Clothing);
    if (action != changeClothes) return;
    PlayerStateManager& player = HouseRules::GetPlayer();
    player.EnqueueAction({EOrderActions::OA_ChangeAppearance, player, platform::Ref<TObject>(this)});
    Tutorial::CompleteObjective(EObjective::CambiarRopa);
    HouseRules::EndTutorialOutline(this);
}
