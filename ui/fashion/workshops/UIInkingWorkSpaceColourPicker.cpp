#include "ui/fashion/workshops/UIInkingWorkSpaceColourPicker.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIInkingWorkSpaceColourPicker)

void UIInkingWorkSpaceColourPicker::Init(UIInkingWorkSpaceColourSelector& selector) {
    UNBUILT;
}
void UIInkingWorkSpaceColourPicker::FillData() {
    UNBUILT;
}
void UIInkingWorkSpaceColourPicker::AddDyes(int dye_level) {
    UNBUILT;
}
void UIInkingWorkSpaceColourPicker::EnableBoxInAnimator() {
    UNBUILT;
}
void UIInkingWorkSpaceColourPicker::DisableBoxInAnimator() {
    UNBUILT;
}
void UIInkingWorkSpaceColourPicker::Hide() {
    UNBUILT;
}
