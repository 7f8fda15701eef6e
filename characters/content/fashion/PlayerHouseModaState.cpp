#include "characters/content/fashion/PlayerHouseModaState.h"

#include "characters/avatar/AvatarData.h"
#include "characters/camera/CameraWebCamRealtimeRT.h"
#include "characters/content/fashion/FashionSeat.h"
#include "characters/content/video/VideoOrder.h"
#include "characters/machine/StateTable.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Moda_shop_data.h"
#include "platform/core/Log.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Ui.h"
#include "services/sound/PlayerSoundManager.h"
#include "simulation/video/FilmingSpeed.h"
#include "simulation/vidstar/VidstarAction.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/furnishing/rooms/ModaSpots.h"

using namespace platform;

STATE(PlayerHouseModaState, PS_HouseModa)

void PlayerHouseModaState::OnEnterState() {
    BaseHouseState::OnEnterState();
    modaData = manager.currentOrderQueue ? manager.currentOrderQueue->modaStatedata : ModaStateData();
    Engine& engine = *Engine::Get();
    const auto room = engine.objectsLoader->GetModaVideoRoom();
    if (!modaData.myModaStartAction || !room || !modaData.modaSet || !modaData.atrezzo) {
        LogError(manager.Path(), " can't present an outfit: place ", bool(modaData.myModaStartAction),
                 ", room ", bool(room), ", outfit ", bool(modaData.modaSet), ", backdrop ",
                 bool(modaData.atrezzo));
        return VideoOrder::GiveUpVideo(manager);
    }
    FashionSeat::Take(manager, *modaData.myModaStartAction);
}

void PlayerHouseModaState::StartAnimation(ObjectsLoaderModa_VideoRoom& room) {
    isOn_ = true;
    FilmingSpeed::Begin();
    Ui::RefreshMissions();
    room.SetAtrezzo(modaData.atrezzo);
    manager.SetFuturePresentationModaSet(modaData.modaSet);
    manager.AnimatorResetTrigger("house_moda_exit");
    manager.AnimatorSetTrigger("house_moda");
    manager.AnimatorSetTrigger("house_moda_single");
    if (manager.IsMainPlayer() && manager.soundManager) manager.soundManager->playSound(Speaking());
}

std::string PlayerHouseModaState::Speaking() const {
    const bool isMale = manager.vidstar->avatar->sex == AvatarData::ESex::Male;
    return isMale ? "videoModa_m_speaking" : "videoModa_f_speaking";
}

void PlayerHouseModaState::OnUpdate() {
    if (!GoesOn(EPlayerActions::PA_HouseModa)) return;
    ObjectsLoaderModa_VideoRoom& room = *Engine::Get()->objectsLoader->GetModaVideoRoom();
    const bool standsThere = StandAt(*room.PlayerPositionActive);
    if (!isOn_ && standsThere) StartAnimation(room);
    if (!isOn_ || !IsBodyAtRest("house_moda")) return;
    Commit(VidstarAction::Recording);
    webcam_.Show(manager, room.webCamera);
}

void PlayerHouseModaState::OnExitState() {
    BaseHouseState::OnExitState();
    webcam_.Hide();
    FashionSeat::GiveBack(manager, modaData.myModaStartAction);
    if (!std::exchange(isOn_, false)) return;
    manager.AnimatorResetTrigger("house_moda");
    manager.AnimatorResetTrigger("house_moda_single");
    manager.AnimatorSetTrigger("house_moda_exit");
    manager.RestoreAvatarAfterModaVideo();
    if (manager.soundManager) manager.soundManager->StopAllSounds();
    VideoOrder::CloseArcadeGame(manager);
    Ui::RefreshMissions();
}
