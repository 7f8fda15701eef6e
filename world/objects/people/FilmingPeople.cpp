// Videos about a person: vlogs and interviews.
#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Unbuilt.h"
#include "simulation/engine/Engine.h"
#include "simulation/video/makers/VideoMaker.h"
#include "world/objects/people/TPlayer.h"

void TPlayer::RecordInterview() {
    UNBUILT;
}

void TPlayer::RecordVLog() {
    UNBUILT;
}

platform::Ref<CameraWebCamRealtimeRT> TPlayer::GetCameraWebcamController() const {
    const auto video = Engine::Get()->GetMyVidstarWorkingVideo();
    if (!targetPlayer || !video) return {};
    if (video->videoType == VideoType::Game_Unboxing) return targetPlayer->cameraWebUnboxing;
    return video->videoType == VideoType::Vlog ? targetPlayer->cameraWebVlog
                                               : targetPlayer->cameraWebInterview;
}
