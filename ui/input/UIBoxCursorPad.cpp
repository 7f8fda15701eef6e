#include "ui/input/UIBoxCursorPad.h"

#include "platform/core/Time.h"
#include "platform/input/Input.h"
#include "platform/render/Picture.h"
#include "platform/render/Screen.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/Canvas.h"
#include "platform/ui/Interface.h"
#include "platform/ui/widgets/Image.h"
#include "ui/input/InputEventManager.h"

using namespace platform;

COMPONENT(UIBoxCursorPad, cursor, imageCursor)

Ref<UIBoxCursorPad> UIBoxCursorPad::instance;
float UIBoxCursorPad::vel = 50;

namespace {
constexpr float speedsUpFor = .25f;  // seconds
}

void UIBoxCursorPad::Awake() {
    if (instance && instance != this) instance->GetObject().Destroy();
    instance = this;
    Place();
    ShowCursor(true);
}

void UIBoxCursorPad::OnEnable() {
    ListenWhileEnabled(InputEventManager::OnGamepadMove, [this](float x, float y) { OnGamepadMove(x, y); });
    ListenWhileEnabled(InputEventManager::OnMouseIsStop, [this] { OnMouseIsStop(); });
}

vec3 UIBoxCursorPad::ScreenPosition() const {
    const vec2 size(Screen::Size());
    if (InputEventManager::IsGamePadControlled) return vec3(at_ * size, 0);
    const vec2 mouse = Input::PointerPosition();
    return {mouse.x, size.y - mouse.y, 0};
}

void UIBoxCursorPad::ShowCursor(bool show) {
    const bool hasPad = InputEventManager::IsGamePadControlled;
    SetEnabled(show || !hasPad);
    cursor->alpha = show && hasPad ? 1 : 0;
}

void UIBoxCursorPad::ShowInScene(bool show) {
    if (instance) instance->GetObject().NeedComponent<Canvas>().SetEnabled(show);
}

void UIBoxCursorPad::SetCursor(std::shared_ptr<Picture> picture) {
    imageCursor->picture = std::move(picture);
}

void UIBoxCursorPad::ShowOver(bool something) {
    cursor->ScaleTo(something ? 1.2f : 1, Style::hoverTime);
}
void UIBoxCursorPad::ShowPress() {
    cursor->scale = .75f;
    cursor->ScaleTo(1);
}

void UIBoxCursorPad::SetScreenPosition(float x, float y) {
    at_ = glm::clamp(vec2(x, y), vec2(0), vec2(1));
    Place();
}

void UIBoxCursorPad::Place() {
    cursor->offset = vec2(at_.x, 1 - at_.y) * Interface::GetSize();
}

// The cursor speeds up at first. When it is pushed against an edge of the screen, the camera moves.
void UIBoxCursorPad::OnGamepadMove(float x, float y) {
    moving_ += Time::Delta();
    const vec2 stick = vec2(x, y) * std::min(moving_ / speedsUpFor, 1.f);
    const vec2 to = at_ + stick / vec2(Screen::Size()) * Time::Delta() * vel;
    SetScreenPosition(to.x, to.y);
    const auto push = [](float at, float by) { return (at <= 0 && by < 0) || (at >= 1 && by > 0) ? by : 0; };
    InputEventManager::SetCameraMoveOffset(push(at_.x, stick.x), push(at_.y, stick.y));
}
