#include "ui/video/scores/VideoPoints.h"

#include "data/tables/Video.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "ui/video/scores/SkillMeter.h"

using namespace platform;

// Equipment that isn't chosen yet gives no points.
VideoPoints PointsOfEquipment(const VideoMaker& video, int resolution, int filter, int direction, int croma) {
    const auto worth = [&](int (VideoMaker::*bonus)(int) const, int level) -> std::int64_t {
        return level > 0 ? (video.*bonus)(level) : 0;
    };
    return {
        worth(&VideoMaker::GetCromaScriptBonus, croma), worth(&VideoMaker::GetCromaActingBonus, croma),
        worth(&VideoMaker::GetResolutionBonus, resolution),
        worth(&VideoMaker::GetMicFilterBonus, filter) + worth(&VideoMaker::GetMicDirectionBonus, direction),
        0};
}

EventVideoScoreUpdate ScoreMessage(const VideoMaker& video, const VideoPoints& points) {
    using enum VideoMaker::VideoAttribute;
    const auto [script, acting, recording, audio, edit] = points;
    const std::int64_t most = video.getMaxPoints();
    EventVideoScoreUpdate message;
    message.script = script;
    message.acting = acting;
    message.recording = recording;
    message.audio = audio;
    message.edit = edit;
    message.script_target = video.getMaxPointsAttribute(most, Script);
    message.acting_target = video.getMaxPointsAttribute(most, Acting);
    message.recording_target = video.getMaxPointsAttribute(most, Video);
    message.audio_target = video.getMaxPointsAttribute(most, Audio);
    message.edit_target = video.getMaxPointsAttribute(most, Edition);
    const auto worth = [](std::int64_t of) {
        return float(std::max<std::int64_t>(of, 0));
    };  // negative points count as 0, as in the editor
    if (const Ref<VidstarController> maker = VidstarDAO::GetVidstarController(video.data->Id_vidstar))
        message.absolute_score = VideoMaker::getAbsoluteScore(worth(script), worth(acting), worth(recording),
                                                              worth(audio), worth(edit), *maker);
    return message;
}

void ShowOnMeters(const EventVideoScoreUpdate& message, std::span<const Ref<SkillMeter>, 5> meters) {
    meters[0]->Show(message.script, message.script_target);
    meters[1]->Show(message.acting, message.acting_target);
    meters[2]->Show(message.recording, message.recording_target);
    meters[3]->Show(message.audio, message.audio_target);
    meters[4]->Show(message.edit, message.edit_target);
}
