// The strip of the video editor: what is on it, and what the video is worth that way.
#pragma once
#include <cstdint>

#include "platform/core/Math.h"
#include "platform/scene/Component.h"

class ClipMaker;
class Slot;
class UIVideoEditor;
class UIVideoEditorEffectsItem;

class VideoEditManager : public platform::Component {
public:
    int GetClipCount() const;
    void recalculatePoints();
    void SlotDrop(ClipMaker& clip, platform::vec2 position);
    void onEnter(Slot& slot, ClipMaker& clip, platform::vec2 offset, platform::vec2 position);
    void onExit();
    void EffectDrop(UIVideoEditorEffectsItem& effect);
    void RemoveEffect(UIVideoEditorEffectsItem& effect);
    void EmptyEditor();

    static bool force_recalculate;  // in the next frame
    static int removed_index;       // where a clip was taken away; -1: nowhere
    std::int64_t resting_render_points = 0;
    int EffectSlotsCount = 0;
    platform::Ref<UIVideoEditor> ui_video_editor;
    platform::Ref<Slot> slotParentContentDrop;
    float clipWidth = 1;

    void Start() override;
    void OnEnable() override;
    void Update() override;
};
