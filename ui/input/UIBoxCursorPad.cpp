#include "ui/input/UIBoxCursorPad.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIBoxCursorPad)

platform::Ref<UIBoxCursorPad> UIBoxCursorPad::instance;
float UIBoxCursorPad::vel = 50;

platform::vec3 UIBoxCursorPad::ScreenPosition() const {
    return UNBUILT;
}
void UIBoxCursorPad::ShowCursor(bool show) {
    UNBUILT;
}
void UIBoxCursorPad::SetCursor(std::shared_ptr<platform::Picture> picture) {
    UNBUILT;
}
void UIBoxCursorPad::ResetPosition() {
    UNBUILT;
}
void UIBoxCursorPad::SetScreenPosition(float x, float y) {
    UNBUILT;
}
void UIBoxCursorPad::OnGamepadMove(float x, float y) {
    UNBUILT;
}
void UIBoxCursorPad::OnMouseIsStop() {
    UNBUILT;
}
void UIBoxCursorPad::Awake() {
    UNBUILT;
}
void UIBoxCursorPad::OnEnable() {
    UNBUILT;
}
void UIBoxCursorPad::OnDisable() {
    UNBUILT;
}
