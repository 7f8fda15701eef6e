#include "ui/video/editor/UIVideoEditor.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "ui/video/editor/VideoEditManager.h"

COMPONENT_FROM(UIVideoEditor, UIGenericScreen, editor)

void UIVideoEditor::CustomFillData() {
    UNBUILT;
}
void UIVideoEditor::OnPublishButton() {
    UNBUILT;
}
void UIVideoEditor::closeButton() {
    UNBUILT;
}
void UIVideoEditor::Close() {
    UNBUILT;
}
void UIVideoEditor::DeleteChildren(platform::SceneObject& container) {
    UNBUILT;
}
void UIVideoEditor::UpdatePublishButton() {
    UNBUILT;
}
void UIVideoEditor::RefreshCanBuyEffects() {
    UNBUILT;
}
void UIVideoEditor::RefreshCanBuyClips() {
    UNBUILT;
}
void UIVideoEditor::ReleaseAllDraggingStuff() {
    UNBUILT;
}
bool UIVideoEditor::MoveCursorToFirstClipAvailable() {
    return UNBUILT;
}
bool UIVideoEditor::MoveCursorToFirstEffectAvailable() {
    return UNBUILT;
}
void UIVideoEditor::MoveCursorToPublishVideo() {
    UNBUILT;
}
void UIVideoEditor::OnClipSelectionChange(bool selected) {
    UNBUILT;
}
void UIVideoEditor::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIVideoEditor::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIVideoEditor::Start() {
    UNBUILT;
}
void UIVideoEditor::OnEnable() {
    UNBUILT;
}
