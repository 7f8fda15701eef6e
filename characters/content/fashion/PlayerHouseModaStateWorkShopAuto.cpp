#include "characters/content/fashion/PlayerHouseModaStateWorkShopAuto.h"

#include "characters/content/video/AutoRecording.h"
#include "characters/content/video/VideoOrder.h"
#include "characters/machine/StateTable.h"
#include "simulation/vidstar/VidstarAction.h"
#include "world/objects/work/TGenericTaller.h"

STATE(PlayerHouseModaStateWorkShopAuto, PS_HouseModaWorkshopAuto)

void PlayerHouseModaStateWorkShopAuto::OnEnterState() {
    BaseWorkbenchState::OnEnterState();
    if (auto* const bench = dynamic_cast<TGenericTaller*>(tObject.Get())) BeginWork(*bench, GetSpot());
    WearOutfit();
}

void PlayerHouseModaStateWorkShopAuto::OnUpdate() {
    if (!GoesOn(EPlayerActions::PA_HouseModaWorkshopAuto)) return;
    HoldPlace();
    if (!IsBodyAtRest("house_moda_workshop")) return;
    Commit(VidstarAction::Recording);
    AutoRecording::Update(manager);
}

void PlayerHouseModaStateWorkShopAuto::OnExitState() {
    BaseWorkbenchState::OnExitState();
    VideoOrder::CloseArcadeGame(manager);
}
