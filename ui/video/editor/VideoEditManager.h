// The strip of the video editor: what is on it, and what the video is worth that way. Its children are the
// clips.
#pragma once
#include <cstdint>
#include <vector>

#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace platform {
class Label;
class ProgressBar;
class SceneObject;
class Widget;
}  // namespace platform
class ClipMaker;
class SkillMeter;
class UIVideoEditor;
class UIVideoEditorEffectsItem;
class VideoMaker;

class VideoEditManager : public platform::Component {
public:
    static constexpr int mostEffects = 5;

    int GetClipCount() const;
    std::vector<platform::Ref<ClipMaker>> GetClips() const;
    int PlaceAt(platform::vec2 pointer) const;  // where a clip would come that is dropped there
    void recalculatePoints();

    void SlotDrop(ClipMaker& clip, int place);
    void RemoveClip(ClipMaker& clip);
    void onEnter(int place);  // shows where a dragged clip would come
    void onExit();
    void EffectDrop(UIVideoEditorEffectsItem& effect);
    void RemoveEffect(UIVideoEditorEffectsItem& effect);

    std::int64_t resting_render_points = 0;
    int EffectSlotsCount = 0;

    // ---- Set by its template.
    platform::Ref<UIVideoEditor> ui_video_editor;
    platform::Ref<platform::SceneObject> effectsSlot;
    platform::Ref<platform::Widget> separator;
    float clipWidth = 1;                            // with the gap behind it
    std::vector<platform::Ref<SkillMeter>> meters;  // as cards number the skills
    platform::Ref<platform::Label> total, render_points, render_time, upload_time;
    platform::Ref<platform::ProgressBar> render_points_bar;

    void Awake() override;

private:
    void ShowFigures(const VideoMaker& video);

    int markedPlace_ = -1;
};
