#include "characters/content/fashion/PlayerCreateModaSetStateAuto.h"

#include "characters/camera/CameraControllers.h"
#include "characters/camera/CameraMove.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/vidstar/VidstarAction.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/furnishing/rooms/ModaSpots.h"

using namespace platform;

STATE(PlayerCreateModaSetStateAuto, PS_CreateModaSetAuto)

void PlayerCreateModaSetStateAuto::OnEnterState() {
    BaseHouseState::OnEnterState();
    modaData = manager.currentOrderQueue ? manager.currentOrderQueue->modaStatedata : ModaStateData();
    if (!modaData.colaboratorStartAction) return ForceEndState(manager);
    isOn_ = true;
    modaData.colaboratorStartAction->isBeingUsed = manager;
    manager.AnimatorResetTrigger("house_moda_exit");
    manager.AnimatorSetTrigger("house_moda_friend");
    manager.AnimatorSetTrigger("house_moda");
    manager.vidstar->nextAction = VidstarAction::CreateModaSetThink;
    Commit(VidstarAction::CreateModaSetThink);
}

void PlayerCreateModaSetStateAuto::OnUpdate() {
    const auto& seat = modaData.colaboratorStartAction;
    if (!seat || seat->isBeingUsed != &manager ||
        manager.currentAction != EPlayerActions::PA_CreateModaSetAuto)
        return ForceEndState(manager);
    PullTo(seat->GetObject(), 10, 10);
}

void PlayerCreateModaSetStateAuto::OnExitState() {
    BaseHouseState::OnExitState();
    if (!std::exchange(isOn_, false)) return;
    manager.AnimatorResetTrigger("house_moda_friend");
    manager.AnimatorSetTrigger("house_moda_exit");
    Engine::Get()->objectsLoader->ReturnAndSetFreeModaSeat_Collaborator(manager);
    TellPlayer();
}

void PlayerCreateModaSetStateAuto::TellPlayer() const {
    News news(News::EType::COLLAB_MODASET);
    news.title = manager.vidstar->name();
    news.des = LocaleManager::getLiteral("_notification_collaborator_moda_ending_desc", "collaborator_name",
                                         news.title);
    news.waitTime = 10;
    news.color = News::eventcolor::blue;
    news.callback = [who = Ref(&manager)](ShownNews& shown) {
        shown.HideNotification(2);
        if (who) CameraMove::ShowThing(who->GetObject());
    };
    Ui::Tell(std::move(news));
}
