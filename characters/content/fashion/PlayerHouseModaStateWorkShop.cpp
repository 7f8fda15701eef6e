#include "characters/content/fashion/PlayerHouseModaStateWorkShop.h"

#include "characters/camera/CameraWebCamRealtimeRT.h"
#include "characters/content/video/VideoOrder.h"
#include "characters/machine/StateTable.h"
#include "simulation/vidstar/VidstarAction.h"
#include "world/objects/work/TGenericTaller.h"

STATE(PlayerHouseModaStateWorkShop, PS_HouseModaWorkshop)

void PlayerHouseModaStateWorkShop::OnEnterState() {
    BaseWorkbenchState::OnEnterState();
    if (auto* const bench = dynamic_cast<TGenericTaller*>(tObject.Get())) BeginWork(*bench, GetSpot());
    WearOutfit();
}

void PlayerHouseModaStateWorkShop::OnUpdate() {
    if (!GoesOn(EPlayerActions::PA_HouseModaWorkshop)) return;
    HoldPlace();
    if (!IsBodyAtRest("house_moda_workshop")) return;
    Commit(VidstarAction::Recording);
    if (workbench) webcam_.Show(manager, workbench->cameraWebRT);
}

void PlayerHouseModaStateWorkShop::OnExitState() {
    BaseWorkbenchState::OnExitState();
    webcam_.Hide();
    VideoOrder::CloseArcadeGame(manager);
}
