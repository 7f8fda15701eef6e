#include "ui/video/editor/VideoEditManager.h"

#include <algorithm>

#include "data/tables/Video.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "services/interface/Tutorial.h"
#include "services/messages/EventMessagingManager.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"
#include "simulation/video/makers/VideoMaker.h"
#include "ui/video/editor/ClipMaker.h"
#include "ui/video/editor/DragHandler.h"
#include "ui/video/editor/UIVideoEditor.h"
#include "ui/video/editor/UIVideoEditorEffectsItem.h"
#include "ui/video/scores/SkillMeter.h"
#include "ui/video/scores/VideoPoints.h"

using namespace platform;

COMPONENT(VideoEditManager, ui_video_editor, effectsSlot, separator, clipWidth, meters, total, render_points,
          render_time, upload_time, render_points_bar)

void VideoEditManager::Awake() {
    int skill = 0;
    for (const Ref<SkillMeter>& meter : meters) meter->Init(++skill);
}

int VideoEditManager::GetClipCount() const {
    return int(GetObject().GetChildren().size());
}

std::vector<Ref<ClipMaker>> VideoEditManager::GetClips() const {
    std::vector<Ref<ClipMaker>> clips;
    for (const auto& child : GetObject().GetChildren()) clips.emplace_back(child->NeedComponent<ClipMaker>());
    return clips;
}

int VideoEditManager::PlaceAt(vec2 pointer) const {
    return std::clamp(int(GetObject().NeedComponent<Widget>().ToLocal(pointer).x / clipWidth), 0,
                      GetClipCount());
}

// ---- The clips and effects on the strip.

void VideoEditManager::SlotDrop(ClipMaker& clip, int place) {
    onExit();
    clip.dragHandlerClip->MoveTo(GetObject(), place);
    recalculatePoints();
}

void VideoEditManager::RemoveClip(ClipMaker& clip) {
    clip.dragHandlerClip->GoHome();
    recalculatePoints();
}

// Moves the clips from this place on aside, to make room for the dragged clip; -1 moves them back.
void VideoEditManager::onEnter(int place) {
    if (std::exchange(markedPlace_, place) == place) return;
    Show(separator, place >= 0);
    separator->offset = vec2(float(place) * clipWidth, 0);
    int index = 0;
    for (const Ref<ClipMaker>& clip : GetClips())
        clip->MoveTo(vec2(place >= 0 && index++ >= place ? clipWidth : 0, 0), .15f);
}

void VideoEditManager::onExit() {
    onEnter(-1);
}

void VideoEditManager::EffectDrop(UIVideoEditorEffectsItem& effect) {
    effect.GetObject().NeedComponent<DragHandler>().MoveTo(*effectsSlot, EffectSlotsCount);
    Tutorial::CompleteObjective(EObjective::GastaBombillas);
    SoundManager::playSound("efecto_clip_video");
    recalculatePoints();
}

void VideoEditManager::RemoveEffect(UIVideoEditorEffectsItem& effect) {
    effect.GetObject().NeedComponent<DragHandler>().GoHome();
    SoundManager::playSound("efecto_clip_video");
    recalculatePoints();
}

// ---- The score of the cut.

void VideoEditManager::recalculatePoints() {
    VideoMaker::Effects effects;
    for (const auto* effect : effectsSlot->FindComponents<UIVideoEditorEffectsItem>())
        effects.push_back(effect->effectData);
    EffectSlotsCount = int(effects.size());
    for (ClipMaker* clip : ui_video_editor->GetObject().FindComponents<ClipMaker>()) clip->ShowLabels();

    if (VideoMaker* const video = ui_video_editor->videoMaker.get()) {
        const std::vector<Ref<ClipMaker>> clips = GetClips();
        video->setEditionScore(clips, effects);
        resting_render_points = video->data->Render_points - video->render_points_used;
        for (const Ref<ClipMaker>& clip : clips) resting_render_points -= clip->renderPointsCost;
        ShowFigures(*video);
    }
    ui_video_editor->Refresh();
}

void VideoEditManager::ShowFigures(const VideoMaker& video) {
    const DAO::Video& row = *video.data;
    render_time->text = LocaleManager::formatTime(row.Render_time);
    upload_time->text = LocaleManager::formatTime(row.Upload_time);
    render_points->text = ToText(resting_render_points);
    render_points_bar->MoveTo(row.Render_points > 0 ? float(resting_render_points) / float(row.Render_points)
                                                    : 0);

    EventVideoScoreUpdate message = ScoreMessage(
        video, {std::int64_t(row.Score_script), std::int64_t(row.Score_acting), std::int64_t(row.Score_video),
                std::int64_t(row.Score_audio), std::int64_t(row.Score_edition)});
    message.render_points = float(resting_render_points);
    message.render_points_total = float(row.Render_points);
    ShowOnMeters(message, std::span(meters).first<5>());
    total->CountTo(message.absolute_score,
                   [](double shown) { return LocaleManager::formatNumber(float(shown), 0); });
    EventMessagingManager::TriggerEvent(message);
}
