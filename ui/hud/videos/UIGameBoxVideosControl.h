// The videos that are on their way online, at most three: one stands whole, the others are lines until one is
// on them. It also sends off what the player publishes.
#pragma once
#include <cstdint>
#include <memory>
#include <vector>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
}
class HoverFold;
class UIGameBoxVideo;
class VideoMaker;

class UIGameBoxVideosControl : public platform::Component {
public:
    void Init();  // all boxes are made again in the next frame
    void AddVideo(const std::shared_ptr<VideoMaker>& video);
    void RemoveVideoBox(UIGameBoxVideo& box);
    void Open();              // for the gamepad
    void CleanDirtyVideos();  // after one was deleted
    UIGameBoxVideo* FindBoxVideo(std::int64_t videoId) const;
    bool IsFilled() const { return has_loaded_; }  // not yet in a scene that has just opened

    // ---- Set by its template.
    platform::Ref<platform::SceneObject> trContent;  // where the boxes lie
    platform::Ref<HoverFold> fold;

    void Awake() override;
    void Start() override { Init(); }
    void Update() override;

private:
    void Stack();
    static constexpr int most = 3;
    std::vector<platform::Ref<UIGameBoxVideo>> instances_;  // the oldest first
    bool has_loaded_ = false;
};
