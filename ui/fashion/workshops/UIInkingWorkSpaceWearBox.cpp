#include "ui/fashion/workshops/UIInkingWorkSpaceWearBox.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/PointerEvent.h"

COMPONENT(UIInkingWorkSpaceWearBox)

void UIInkingWorkSpaceWearBox::Init(UIInkingWorkSpace& parent, DAO::Cloth_item& cloth) {
    UNBUILT;
}
void UIInkingWorkSpaceWearBox::DefaultScreen() {
    UNBUILT;
}
void UIInkingWorkSpaceWearBox::OpenColourSelector() {
    UNBUILT;
}
void UIInkingWorkSpaceWearBox::ShowRequireInfo() {
    UNBUILT;
}
platform::Routine UIInkingWorkSpaceWearBox::HideRequireInfo() {
    UNBUILT;
    co_return;
}
void UIInkingWorkSpaceWearBox::OnPointerEnter(platform::PointerEvent& event) {
    UNBUILT;
}
void UIInkingWorkSpaceWearBox::OnPointerExit(platform::PointerEvent& event) {
    UNBUILT;
}
