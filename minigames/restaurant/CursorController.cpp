#include "minigames/restaurant/CursorController.h"

#include "characters/camera/MousePick.h"
#include "minigames/restaurant/DesafioCocina.h"
#include "minigames/restaurant/views/InteractableView.h"
#include "platform/input/Input.h"
#include "platform/render/Camera.h"
#include "platform/render/Screen.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "ui/input/GameCursor.h"
#include "ui/input/InputEventManager.h"
#include "ui/input/UIBoxCursorPad.h"

using namespace platform;

COMPONENT(CursorController)

void CursorController::OnEnable() {
    ListenWhileEnabled(InputEventManager::OnPressMinigame, [this] { Press(); });
    ListenWhileEnabled(InputEventManager::OnReleaseMinigame, [this] { Release(); });
}

void CursorController::OnDisable() {
    PointAt(nullptr);
    isHeld_ = false;
}

// Finds the piece of the kitchen under the pointer; none if a widget covers it.
InteractableView* CursorController::Find() {
    const std::vector<Pointer::Hit> hits = Pointer::HitsAt(MousePick::CursorPosition());
    if (hits.empty() || hits.front().isInterface) return nullptr;
    point_ = hits.front().worldPoint;
    return hits.front().object->FindComponentAbove<InteractableView>();
}

void CursorController::Press() {
    if (!DesafioCocina::IsOpen()) return;
    PointAt(Find());  // the pointer may have moved since the last frame
    isHeld_ = fire = true;
    pressed_ = under_;
    if (under_ && under_->AnswersPress()) under_->Click();
}

void CursorController::Release() {
    if (!std::exchange(isHeld_, false) || !DesafioCocina::IsOpen()) return;
    PointAt(Find());
    if (under_ && (under_ != pressed_ || !under_->AnswersPress())) under_->Click();
    if (pressed_) pressed_->action = false;
}

void CursorController::PointAt(InteractableView* piece) {
    if (under_ && under_.Get() != piece) {
        under_->SetOutLine(false);
        under_->action = false;
    }
    under_ = piece;
}

void CursorController::LateUpdate() {
    if (!DesafioCocina::IsOpen()) {
        PointAt(nullptr);
        isHeld_ = false;
        return;
    }
    if (InputEventManager::IsGamePadControlled) Jump();
    PointAt(Find());

    using enum GameCursor::CursorType;
    GameCursor::CursorType shape = NORMAL;
    if (under_) {
        under_->action = isHeld_;
        if (under_->OnOverAction) under_->OnOverAction();
        if (under_->OnOver) shape = std::exchange(fire, false) ? DRAG : GRAB_CENTERED;
    }
    GameCursor::instance().SetCursor(shape);
}

// Moves the gamepad's cursor to the nearest piece in the pressed direction. Sideways distance counts double.
void CursorController::Jump() {
    constexpr std::pair<PadButton, vec2> ways[] = {{PadButton::Left, {-1, 0}},
                                                   {PadButton::Right, {1, 0}},
                                                   {PadButton::Up, {0, -1}},
                                                   {PadButton::Down, {0, 1}}};
    const auto way = std::ranges::find_if(ways, [](const auto& one) { return Input::WasPressed(one.first); });
    const Camera* camera = Camera::Main();
    if (way == std::end(ways) || !camera) return;
    const vec2 from = MousePick::CursorPosition();
    std::optional<vec2> best;
    float shortest = std::numeric_limits<float>::max();
    for (const InteractableView* piece : World::Get().FindComponents<InteractableView>()) {
        const vec2 at = piece->GetPointOnScreen(*camera), there = at - from;
        const float ahead = glm::dot(there, way->second), aside = glm::length(there - ahead * way->second);
        if (piece == under_.Get() || ahead < 4 || aside > ahead * 2) continue;
        if (const float length = ahead + 2 * aside; length < shortest) {
            shortest = length;
            best = at;
        }
    }
    if (!best) return;
    const vec2 size(Screen::Size());
    UIBoxCursorPad::instance->SetScreenPosition(best->x / size.x, 1 - best->y / size.y);
}
