#include "ui/video/editor/Slot.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "ui/video/editor/VideoEditManager.h"

COMPONENT(Slot, videoManager, offset_slot, has_parent)

platform::vec2 Slot::GetDropPosition(platform::vec2 pointer) const {
    return UNBUILT;
}
void Slot::Update() {
    UNBUILT;
}
void Slot::OnDrop(platform::PointerEvent& event) {
    UNBUILT;
}
void Slot::OnPointerEnter(platform::PointerEvent& event) {
    UNBUILT;
}
void Slot::OnPointerExit(platform::PointerEvent& event) {
    UNBUILT;
}
