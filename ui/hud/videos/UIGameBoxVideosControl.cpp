#include "ui/hud/videos/UIGameBoxVideosControl.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "simulation/video/makers/VideoMaker.h"

COMPONENT(UIGameBoxVideosControl)

void UIGameBoxVideosControl::Init() {
    UNBUILT;
}
void UIGameBoxVideosControl::AddVideo(const std::shared_ptr<VideoMaker>& video) {
    UNBUILT;
}
void UIGameBoxVideosControl::RemoveVideoBox(UIGameBoxVideo& box) {
    UNBUILT;
}
void UIGameBoxVideosControl::Open() {
    UNBUILT;
}
void UIGameBoxVideosControl::CleanDirtyVideos() {
    UNBUILT;
}
UIGameBoxVideo* UIGameBoxVideosControl::FindBoxVideo(std::int64_t videoId) const {
    return UNBUILT;
}
void UIGameBoxVideosControl::Awake() {
    UNBUILT;
}
void UIGameBoxVideosControl::Start() {
    UNBUILT;
}
void UIGameBoxVideosControl::Update() {
    UNBUILT;
}
