#include "ui/fashion/workshops/UIModaSetHairStyleColourPicker.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIModaSetHairStyleColourPicker)

void UIModaSetHairStyleColourPicker::Init(UIModaHairStyleWorkSpace& manager) {
    UNBUILT;
}
void UIModaSetHairStyleColourPicker::SetDefaultValues() {
    UNBUILT;
}
bool UIModaSetHairStyleColourPicker::IsColorsOpened() const {
    return UNBUILT;
}
void UIModaSetHairStyleColourPicker::CreateColor(const DAO::Cloth_color& colour, bool isAvailable,
                                                 std::string requirement) {
    UNBUILT;
}
void UIModaSetHairStyleColourPicker::AddColor(UIModaWorkSpaceItemHairColour& item) {
    UNBUILT;
}
void UIModaSetHairStyleColourPicker::RemoveColor(std::int64_t id) {
    UNBUILT;
}
void UIModaSetHairStyleColourPicker::ResetColors() {
    UNBUILT;
}
void UIModaSetHairStyleColourPicker::SetChosenColor(const DAO::Cloth_color& colour) {
    UNBUILT;
}
void UIModaSetHairStyleColourPicker::Hide() {
    UNBUILT;
}
void UIModaSetHairStyleColourPicker::DisableBoxInAnimator() {
    UNBUILT;
}
