// A clip or an effect that is dragged between its shelf and the strip.
#pragma once
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
}

class DragHandler : public platform::Component {
public:
    void ImitateOnBeginDrag();  // by gamepad
    void ImitateOnEndDrag(bool cancel);
    void resetClip();
    void resetOriginalParent();

    static platform::Ref<platform::SceneObject> itemBeingDragged;
    platform::Ref<platform::SceneObject> startParent, originalParent;
    int original_index = -1;
    bool dragging = false;

    // ---- Set by its template.
    platform::Ref<platform::SceneObject> floatingParent, video_preview;

    void Awake() override;
    void Update() override;
    void OnBeginDrag(platform::PointerEvent& event) override;
    void OnDrag(platform::PointerEvent& event) override;
    void OnEndDrag(platform::PointerEvent& event) override;
};
