#include "characters/content/video/AutoRecording.h"

#include <limits>

#include "characters/content/video/VideoOrder.h"

void AutoRecording::Begin() {
    timeToWait_ = VideoMaker::GetTimeRecordingAutomatic();
}

void AutoRecording::Update(PlayerStateManager& maker) {
    Engine& engine = *Engine::Get();
    const auto video = VideoOrder::VideoOf(maker);
    if (!video || (timeToWait_ -= engine.delta_time) >= 0) return;
    timeToWait_ = std::numeric_limits<float>::infinity();
    video->NextStep();
    engine.OnVideoStateChanged(maker.vidstarID);
}
