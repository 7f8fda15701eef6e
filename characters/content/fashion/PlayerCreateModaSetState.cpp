#include "characters/content/fashion/PlayerCreateModaSetState.h"

#include "characters/camera/CameraControllers.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "data/DAOExcel.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Moda_shop_data.h"
#include "platform/core/Random.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Ui.h"
#include "services/messages/EventMessagingManager.h"
#include "services/messages/Messages.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/vidstar/VidstarAction.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/FindThing.h"
#include "world/objects/work/TGenericTaller.h"

using namespace platform;
using Type = ModaShopDAO::WorkshopType;

STATE(PlayerCreateModaSetState, PS_CreateModaSet)

void PlayerCreateModaSetState::OnEnterState() {
    BaseHouseState::OnEnterState();
    isOpened_ = hasGoneToThink = false;
    design_ = EventMessagingManager::AddListener<EventCreateModaSet_Think>(
        [this](const EventCreateModaSet_Think& design) { OnGoToThink(design); });
    known_ = EventMessagingManager::AddListener<EventCreateModaSet_ThinkDirect>(
        [this](const EventCreateModaSet_ThinkDirect&) { OnGoToThinkDirect(); });
}

// Opens the design screen once the star stands at the right place and the phone is closed.
void PlayerCreateModaSetState::OpenDesign() {
    const SceneObject* const spot = GetSpot();
    const bool standsThere = !spot || StandAt(*spot);
    isOpened_ = standsThere && !Ui::IsScreenActive(EPopup::Mobile);  // wait until the phone is closed
    if (!isOpened_) return;
    if (CameOnFoot()) manager.AnimatorPlay("Base Layer.Cloth.anim_dressing_idle");
    Ui::HideActiveScreen(true);
    Ui::ShowScreen(EPopup::CreateModaSet);
}

void PlayerCreateModaSetState::OnUpdate() {
    if (!GoesOn(EPlayerActions::PA_CreateModaSet)) return;
    if (!isOpened_)
        OpenDesign();
    else if (!Ui::IsScreenActive(EPopup::CreateModaSet))
        manager.CancelCurrentAction();  // the design screen was closed
}

static TGenericTaller* FindWorkbench(const DAO::Moda_set& design) {
    std::vector<ModaShopDAO::Product> fitting{ModaShopDAO::GetWorkshopOwned(Type::sewing)};
    if (design.Id_makeup > 0 && ModaShopDAO::GetWorkshopLevel(Type::makeup) >= 1)
        fitting.push_back(ModaShopDAO::GetWorkshopOwned(Type::makeup));
    const ModaShopDAO::Product chosen = fitting[Random::Shared().Index(fitting.size())];
    if (!chosen) return nullptr;
    return FindThing<TGenericTaller>(
        [&](const TGenericTaller& bench) { return NameOf(bench.taller) == chosen->Product; });
}

void PlayerCreateModaSetState::OnGoToThink(const EventCreateModaSet_Think& design) {
    hasGoneToThink = true;
    VidstarController& star = *manager.vidstar;
    star.SetCreateModaSetInfo(design.modaSet);
    star.isDiscoveringModaSet = true;
    star.SetCreateModaSetThink_RemainingTime(
        float(DAO::DAOExcel::Game_balance->moda_player_time_creation->Value));
    star.nextAction = VidstarAction::CreateModaSetThink;
    if (TGenericTaller* const bench = FindWorkbench(*design.modaSet))
        manager.currentOrderQueue->targetObject = bench;
    manager.currentOrderQueue->modaStatedata.modaSet = design.modaSet;  // so that a pause doesn't lose it
    manager.GoOnAs(EPlayerStates::PS_CreateModaSetCraft, EPlayerActions::PA_CreateModaSet);
    manager.ChangeState(EPlayerStates::PS_Idle);
}

void PlayerCreateModaSetState::OnGoToThinkDirect() {
    hasGoneToThink = true;
    manager.CancelCurrentAction();
}

void PlayerCreateModaSetState::OnExitState() {
    BaseHouseState::OnExitState();
    design_.End();
    known_.End();
    if (!isOpened_) return;
    manager.AnimatorPlay("Base Layer.Idle.anim_stand_idle");
    if (hasGoneToThink) return;
    if (Game::instance->cameras) Game::instance->cameras->SetMainCamera();
    Ui::HideActiveScreen(true);
}
