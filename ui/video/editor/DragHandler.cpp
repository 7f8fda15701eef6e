#include "ui/video/editor/DragHandler.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(DragHandler, floatingParent, video_preview)

platform::Ref<platform::SceneObject> DragHandler::itemBeingDragged;

void DragHandler::ImitateOnBeginDrag() {
    UNBUILT;
}
void DragHandler::ImitateOnEndDrag(bool cancel) {
    UNBUILT;
}
void DragHandler::resetClip() {
    UNBUILT;
}
void DragHandler::resetOriginalParent() {
    UNBUILT;
}
void DragHandler::Awake() {
    UNBUILT;
}
void DragHandler::Update() {
    UNBUILT;
}
void DragHandler::OnBeginDrag(platform::PointerEvent& event) {
    UNBUILT;
}
void DragHandler::OnDrag(platform::PointerEvent& event) {
    UNBUILT;
}
void DragHandler::OnEndDrag(platform::PointerEvent& event) {
    UNBUILT;
}
