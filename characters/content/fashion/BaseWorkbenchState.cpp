#include "characters/content/fashion/BaseWorkbenchState.h"

#include "characters/machine/PlayerStateManager.h"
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
    sits_ = false;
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
    const float rate = sits_ ? 5 : 10;
    if (spot_) PullTo(*spot_, rate, rate);
}

void BaseWorkbenchState::Sit(SceneObject& chair) {
    constexpr int inTheChair = 5;  // of Animator/work
    manager.AnimatorSetInteger("moda_workshop_type", inTheChair);
    spot_ = chair;
    sits_ = true;
}
void BaseWorkbenchState::GetUp(SceneObject* spot) {
    if (!std::exchange(sits_, false)) return;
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
