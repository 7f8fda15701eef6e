// The part of the video editor on which clips and effects can be dropped.
#pragma once
#include "platform/scene/Component.h"

class VideoEditManager;

class Slot : public platform::Component {
public:
    // ---- Set by its template.
    platform::Ref<VideoEditManager> videoManager;

    void Update() override;
    void OnDrop(platform::PointerEvent& event) override;
};
