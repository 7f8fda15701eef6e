// The videos that are on their way online, at most three. It also sends off what the player publishes.
#pragma once
#include <cstdint>
#include <memory>

#include "platform/scene/Component.h"

class UIGameBoxVideo;
class VideoMaker;

class UIGameBoxVideosControl : public platform::Component {
public:
    void Init();
    void AddVideo(const std::shared_ptr<VideoMaker>& video);
    void RemoveVideoBox(UIGameBoxVideo& box);
    void Open();              // for the gamepad
    void CleanDirtyVideos();  // after one was deleted
    UIGameBoxVideo* FindBoxVideo(std::int64_t videoId) const;

    void Awake() override;
    void Start() override;
    void Update() override;
};
