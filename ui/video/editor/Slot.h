// A part of the video editor's strip on which clips and effects can be dropped.
#pragma once
#include "platform/core/Math.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

class VideoEditManager;

class Slot : public platform::Component {
public:
    platform::vec2 GetDropPosition(platform::vec2 pointer) const;

    // ---- Set by its template.
    platform::Ref<VideoEditManager> videoManager;
    int offset_slot = 0;
    bool has_parent = false;

    void Update() override;
    void OnDrop(platform::PointerEvent& event) override;
    void OnPointerEnter(platform::PointerEvent& event) override;
    void OnPointerExit(platform::PointerEvent& event) override;
};
