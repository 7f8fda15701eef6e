#include "ui/creation/UICCEditorBox.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Control.h"

COMPONENT(UICCEditorBox, button, selected, goLock)

void UICCEditorBox::Fill(const DAO::Cloth_item* data, OnClick callback,
                         const std::vector<const DAO::Cloth_item*>& equipped) {
    UNBUILT;
}
void UICCEditorBox::FillClothImages(const DAO::Cloth_item& item) {
    UNBUILT;
}
void UICCEditorBox::SetLock(bool value) {
    UNBUILT;
}
void UICCEditorBox::OnButtonClicked() {
    UNBUILT;
}
void UICCEditorBox::SetPointerEnter(Action action) {
    UNBUILT;
}
void UICCEditorBox::SetPointerExit(Action action) {
    UNBUILT;
}
void UICCEditorBox::Start() {
    UNBUILT;
}
void UICCEditorBox::OnPointerEnter(platform::PointerEvent& event) {
    UNBUILT;
}
void UICCEditorBox::OnPointerExit(platform::PointerEvent& event) {
    UNBUILT;
}
void UICCEditorBox::OnDisable() {
    UNBUILT;
}
