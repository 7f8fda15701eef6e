#include "characters/content/video/AutoRecording.h"

#include "characters/content/video/VideoOrder.h"
#include "data/tables/Video.h"

// Counts in `Rendered_time` how long recording or editing has taken. Returns true, and begins at 0 again,
// when that step is done.
bool AutoRecording::Advance(VideoMaker& video, float byDays) {
    const bool isCut = video.status == VideoMaker::EState::Editing;
    DAO::Video& row = *video.data;
    row.Rendered_time += byDays;
    if (row.Rendered_time <=
        (isCut ? VideoMaker::GetTimeEditionAutomatic() : VideoMaker::GetTimeRecordingAutomatic()))
        return false;
    row.Rendered_time = 0;
    return true;
}

void AutoRecording::Update(PlayerStateManager& maker) {
    Engine& engine = *Engine::Get();
    const auto video = VideoOrder::VideoOf(maker);
    if (!video || video->status != VideoMaker::EState::Recording || !Advance(*video, engine.delta_time))
        return;
    video->NextStep();
    engine.OnVideoStateChanged(maker.vidstarID);
}
