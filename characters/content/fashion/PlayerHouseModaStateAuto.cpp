#include "characters/content/fashion/PlayerHouseModaStateAuto.h"

#include "characters/content/video/AutoRecording.h"
#include "characters/content/video/VideoOrder.h"
#include "characters/machine/StateTable.h"
#include "characters/people/behaviours/AI_Base.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Moda_shop_data.h"
#include "platform/core/Random.h"
#include "platform/scene/SceneObject.h"
#include "services/startup/Loader.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/furnishing/rooms/ModaSpots.h"
#include "world/objects/work/TGenericTaller.h"
#include "world/objects/work/TModaDesk.h"

using namespace platform;

STATE(PlayerHouseModaStateAuto, PS_HouseModaAuto)

void PlayerHouseModaStateAuto::OnEnterState() {
    BaseWorkbenchState::OnEnterState();
    modaData = manager.currentOrderQueue ? manager.currentOrderQueue->modaStatedata : ModaStateData();
    if (!modaData.colaboratorStartAction || !TakeSeat()) return ForceEndState(manager);
    if (!modaData.modaSet || !BringWorkbench())
        VideoOrder::GiveUpVideo(manager);  // otherwise the order would be tried again and again
}

// People who record a video may take the seat from people who don't.
bool PlayerHouseModaStateAuto::TakeSeat() {
    Ref<PlayerStateManager>& user = modaData.colaboratorStartAction->isBeingUsed;
    const Ref<PlayerStateManager> other = user;
    if (Loader::IsInHouse() && other && other != &manager) {
        if (manager.isFriend ||
            (manager.isCollaborator && (VideoOrder::VideoOf(*other) || !VideoOrder::VideoOf(manager))))
            return false;
        ForceEndState(*other);
    }
    user = manager;
    return true;
}

bool PlayerHouseModaStateAuto::BringWorkbench() {
    std::vector<const DAO::Moda_shop_data*> kinds = ModaShopDAO::GetPhysicalOwnedTalleres();
    std::erase_if(kinds, [](const auto* row) {
        return ModaShopDAO::GetWorkshopType(*row) == ModaShopDAO::WorkshopType::desk;
    });
    if (kinds.empty()) return false;
    const Ref<TGenericTaller> copy =
        Engine::Get()->objectsLoader->GetTallerTemporal(*kinds[Random::Shared().Index(kinds.size())]);
    if (!copy) return false;
    ObjectsLoaderModa_CollaboratorAction& seat = *modaData.colaboratorStartAction;
    if (seat.workshopAnchor) copy->SetParent(*seat.workshopAnchor);
    BeginWork(*copy, &seat.GetObject());
    return true;
}

void PlayerHouseModaStateAuto::OnUpdate() {
    const auto& seat = modaData.colaboratorStartAction;
    if (!seat || seat->isBeingUsed != &manager) return ForceEndState(manager);
    if (!GoesOn(EPlayerActions::PA_HouseModaAuto)) return;
    HoldPlace();
    AutoRecording::Update(manager);
}

void PlayerHouseModaStateAuto::OnExitState() {
    const Ref<TGenericTaller> copy = workbench;
    const bool hadVideo = bool(VideoOrder::VideoOf(manager));
    BaseWorkbenchState::OnExitState();
    if (copy) copy->GetObject().Destroy();
    Engine::Get()->objectsLoader->ReturnAndSetFreeModaSeat_Collaborator(manager);
    VideoOrder::CloseArcadeGame(manager);
    if (!hadVideo) manager.EndAction(EPlayerActions::PA_HouseModaAuto);
    if (manager.currentAI) manager.currentAI->forceMove = true;
}
