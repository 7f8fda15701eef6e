#include "ui/video/editor/VideoEditManager.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "ui/video/editor/UIVideoEditor.h"

COMPONENT(VideoEditManager, resting_render_points, EffectSlotsCount, ui_video_editor, clipWidth)

bool VideoEditManager::force_recalculate;
int VideoEditManager::removed_index;

int VideoEditManager::GetClipCount() const {
    return UNBUILT;
}
void VideoEditManager::recalculatePoints() {
    UNBUILT;
}
void VideoEditManager::SlotDrop(ClipMaker& clip, platform::vec2 position) {
    UNBUILT;
}
void VideoEditManager::onEnter(Slot& slot, ClipMaker& clip, platform::vec2 offset, platform::vec2 position) {
    UNBUILT;
}
void VideoEditManager::onExit() {
    UNBUILT;
}
void VideoEditManager::EffectDrop(UIVideoEditorEffectsItem& effect) {
    UNBUILT;
}
void VideoEditManager::RemoveEffect(UIVideoEditorEffectsItem& effect) {
    UNBUILT;
}
void VideoEditManager::EmptyEditor() {
    UNBUILT;
}
void VideoEditManager::Start() {
    UNBUILT;
}
void VideoEditManager::OnEnable() {
    UNBUILT;
}
void VideoEditManager::Update() {
    UNBUILT;
}
