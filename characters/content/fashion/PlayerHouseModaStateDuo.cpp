#include "characters/content/fashion/PlayerHouseModaStateDuo.h"

#include "characters/content/fashion/FashionSeat.h"
#include "characters/content/video/VideoOrder.h"
#include "characters/machine/StateTable.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Moda_shop_data.h"
#include "services/sound/PlayerSoundManager.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/furnishing/rooms/ModaSpots.h"

using namespace platform;

STATE(PlayerHouseModaStateDuo, PS_HouseModaDuo)

PlayerHouseModaStateDuo::PlayerHouseModaStateDuo(PlayerStateManager& manager)
    : BaseDuoState(manager, {EPlayerStates::PS_HouseModaDuo, EPlayerActions::PA_HouseModaDuo, "house_moda",
                             "house_moda"}) {}

SceneObject* PlayerHouseModaStateDuo::GetOwnSpot() const {
    const auto room = Engine::Get()->objectsLoader->GetModaVideoRoom();
    if (!room) return nullptr;
    return (IAmActive ? room->PlayerPositionActive : room->PlayerPositionPassive).Get();
}

bool PlayerHouseModaStateDuo::MayUse() {
    if (!IAmActive) return true;
    modaData = manager.currentOrderQueue->modaStatedata;
    if (modaData.modaSet && modaData.atrezzo && modaData.myModaStartAction)
        return FashionSeat::Take(manager, *modaData.myModaStartAction);
    VideoOrder::GiveUpVideo(manager);
    return false;
}

void PlayerHouseModaStateDuo::OnBegin() {
    manager.AnimatorResetTrigger("house_moda_exit");
    manager.AnimatorSetTrigger(IAmActive ? "house_moda_single" : "house_moda_duo");
    if (!IAmActive) return;
    manager.SetFuturePresentationModaSet(modaData.modaSet);
    Engine::Get()->objectsLoader->GetModaVideoRoom()->SetAtrezzo(modaData.atrezzo);
}

void PlayerHouseModaStateDuo::OnExitState() {
    const bool wasOn = started;
    BaseDuoState::OnExitState();
    FashionSeat::GiveBack(manager, modaData.myModaStartAction);
    if (!wasOn) return;
    manager.AnimatorResetTrigger("house_moda_single");
    manager.AnimatorResetTrigger("house_moda_duo");
    manager.AnimatorSetTrigger("house_moda_exit");
    manager.RestoreAvatarAfterModaVideo();
    if (manager.soundManager) manager.soundManager->StopAllSounds();
    if (IAmActive) VideoOrder::CloseArcadeGame(manager);
}
