#include "characters/content/fashion/BaseWorkbenchState.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/Settling.h"
#include "data/tables/Moda_shop_data.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Show.h"
#include "services/sound/PlayerSoundManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "world/furnishing/ItemsAssigner.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/objects/work/TGenericTaller.h"

using namespace platform;

void BaseWorkbenchState::BeginWork(TGenericTaller& bench, SceneObject* spot) {
    workbench = bench;
    spot_ = spot;
    isWorking_ = true;
    chair_ = nullptr;
    const DAO::Moda_shop_data& row = *ModaShopDAO::GetWorkshop(bench.taller);
    manager.AnimatorResetTrigger("moda_workshop_exit");
    manager.AnimatorSetInteger("moda_workshop_type", int(ModaShopDAO::GetWorkshopType(row)));
    manager.AnimatorSetTrigger("moda_workshop");
    ObjectsLoader& rooms = *Engine::Get()->objectsLoader;
    tools_[0] = rooms.ShowWorkshopExtraProp1(manager, row);
    tools_[1] = rooms.ShowWorkshopExtraProp2(manager, row);
    taking_ = manager.StartRoutine(TakeTools(this));
}

Routine BaseWorkbenchState::TakeTools(Ref<BaseWorkbenchState> self) {
    for (const Node& tool : self->tools_) Show(tool, false);
    co_await RealSeconds(1.5f);
    for (const Node& tool : self->tools_) Show(tool, true);
    if (self->workbench) self->workbench->StartAnimation(self->manager);
}

void BaseWorkbenchState::WearOutfit() {
    if (!isWorking_ || !manager.currentOrderQueue) return;
    manager.SetFuturePresentationModaSet(manager.currentOrderQueue->modaStatedata.modaSet);
    manager.AnimationEvent_ModaPresentationIn();
}

void BaseWorkbenchState::HoldPlace() {
    if (chair_) return HoldChair();
    if (spot_) PullTo(*spot_, 10, 10);
}

// The person first turns their back to the chair, and then sits down.
void BaseWorkbenchState::HoldChair() {
    constexpr float ahead = .3f;  // metres from the seat to the place in front of it
    const Spot seat = Spot::Of(*chair_), stand{seat.position + chair_->GetForward() * ahead, seat.facing};
    if (!sits_) {
        StepTowards(stand.position, 5);
        if (!RotateUpdate(TurnTowards(chair_->GetForward()))) return;
        sits_ = true;
        manager.AnimatorSetTrigger("moda_workshop");
    }
    Settle(manager, stand, seat, "into_the_chair", "rising");
}

void BaseWorkbenchState::Sit(SceneObject& chair) {
    constexpr int inTheChair = 5;  // the parameter's value in Animator/work
    manager.AnimatorResetTrigger("moda_workshop");
    manager.AnimatorSetInteger("moda_workshop_type", inTheChair);
    chair_ = chair;
    sits_ = false;
}
void BaseWorkbenchState::GetUp(SceneObject* spot) {
    if (!std::exchange(chair_, nullptr)) return;
    spot_ = spot;
    manager.AnimatorSetTrigger("moda_workshop_exit");
}

void BaseWorkbenchState::OnExitState() {
    BaseHouseState::OnExitState();
    if (!std::exchange(isWorking_, false)) return;
    manager.RestoreAvatarAfterModaVideo();
    manager.StopRoutine(taking_);
    manager.AnimatorResetTrigger("moda_workshop");
    manager.AnimatorSetInteger("moda_workshop_type", 0);
    manager.AnimatorSetTrigger("moda_workshop_exit");
    if (manager.soundManager) manager.soundManager->StopAllSounds();
    for (Node& tool : tools_)
        if (tool) Game::instance->itemsAssigner->DisposeFactoyItem(std::exchange(tool, nullptr));
    if (workbench) workbench->StopAnimation(manager);
    workbench = nullptr;
}
