#include "ui/input/GamepadGUIController.h"

#include "platform/core/Log.h"
#include "platform/input/Input.h"
#include "platform/input/VirtualInput.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/DropDown.h"
#include "platform/ui/widgets/Slider.h"
#include "simulation/scene/Game.h"
#include "ui/framework/UILoading.h"
#include "ui/input/FirstSelected.h"
#include "ui/input/InputEventManager.h"
#include "ui/input/UIBoxCursorPad.h"

using namespace platform;

COMPONENT(GamepadGUIController)

Ref<GamepadGUIController> GamepadGUIController::instance;

namespace {

bool IsBelow(const SceneObject& object, const SceneObject& parent) {
    for (const SceneObject* at = &object; at; at = at->GetParent())
        if (at == &parent) return true;
    return false;
}

// Whether a list is open or a slider is held. "Cancel" then closes the list or frees the slider, and the
// panel stays open.
bool IsItemInUse() {
    Control* const item = Focus::Get();
    if (!item) return false;
    const auto* const slider = dynamic_cast<const Slider*>(item);
    const DropDown* const list = item->GetObject().FindComponentAbove<DropDown>();
    return (slider && slider->IsHeld()) || (list && list->IsOpen());
}

}  // namespace

void GamepadGUIController::Awake() {
    if (instance) return GetObject().Destroy();
    instance = this;
    Listen(InputEventManager::OnCancel, [this] { Cancel(); });
}

void GamepadGUIController::Open(Component& owner, std::function<void()> onCancel) {
    if (instance) instance->StartPanel(&owner.GetObject(), std::move(onCancel));
}
void GamepadGUIController::Close(Component& owner) {
    if (instance) instance->EndPanel(&owner.GetObject());
}

// Passes "cancel" only to the top panel, so that one press is one step back. Without a
// panel, the house gets it.
void GamepadGUIController::Cancel() {
    SceneObject* const top = Top();
    if (InItem(top)) return;
    if (!top) return cancelledInHouse.Raise();
    const auto panel = std::ranges::find_if(panels, [top](const Panel& one) { return one.object == top; });
    if (const std::function<void()> onCancel = panel->onCancel) onCancel();
}

// While a game runs and no panel is open, arrows and stick control the game and not the focus. The gamepad's
// cursor is hidden while a panel is open.
void GamepadGUIController::Update() {
    const bool isLoading =
        UILoading::Exists() && UILoading::instance().IsShowing() && !UILoading::instance().IsLeaving();
    Focus::SetAutomatic(!isLoading && (Top() || !Game::instance));
    if (std::exchange(looksAgain_, false) && !Focus::Get()) ResetCursor();
    const bool hidesCursor = IsGUIActive();
    if (std::exchange(hidesCursor_, hidesCursor) != hidesCursor && UIBoxCursorPad::instance)
        UIBoxCursorPad::instance->ShowCursor(!hidesCursor);
}

void GamepadGUIController::LateUpdate() {
    topBefore_ = Top();
    wasItemInUse_ = IsItemInUse();
}

SceneObject* GamepadGUIController::Top() const {
    for (std::size_t i = panels.size(); i-- > 0;)
        if (panels[i].object && panels[i].object->IsActive()) return panels[i].object.Get();
    return nullptr;
}

void GamepadGUIController::StartPanel(SceneObject* panel, std::function<void()> onCancel) {
    if (!panel) return LogError("StartPanel: there is no panel");
    std::erase_if(panels, [panel](const Panel& one) { return !one.object || one.object == panel; });
    panels.push_back({panel, std::move(onCancel)});
    if (Widget* const widget = panel->FindComponent<Widget>()) Focus::Enter(*widget);
    ResetCursor();
}

void GamepadGUIController::EndPanel(SceneObject* panel) {
    if (!panel) return LogError("EndPanel: there is no panel");
    if (std::erase_if(panels, [panel](const Panel& one) { return !one.object || one.object == panel; }) == 0)
        return;
    if (Widget* const widget = panel->FindComponent<Widget>()) Focus::Leave(*widget);
}

void GamepadGUIController::ResetPanel() {
    if (!Focus::Get() || !Focus::Get()->IsVisible()) ResetCursor();
}

// Sets the focus to the control that the panel marks with `FirstSelected`. If no control is marked, the focus
// goes to the first one, but only when a gamepad is used.
void GamepadGUIController::ResetCursor() {
    const SceneObject* const top = Top();
    if (!top) return;
    for (const FirstSelected* marked : top->FindComponents<FirstSelected>(false))
        if (Control* const control = marked->IsValid ? marked->GetObject().GetComponent<Control>() : nullptr)
            return Focus::Set(control);
    if (!InputEventManager::IsGamePadControlled) return;
    Control* const first = Focus::First();
    looksAgain_ = !first;  // in the next frame, because a new panel isn't visible yet
    if (first) Focus::Set(first);
}

void GamepadGUIController::SetFirstItem(Control* item) {
    const SceneObject* const top = Top();
    if (!item) item = Focus::Get();
    if (!top || !item) return;
    for (FirstSelected* old : top->FindComponents<FirstSelected>())
        old->IsValid = &old->GetObject() == &item->GetObject();
    if (!item->GetObject().GetComponent<FirstSelected>()) item->GetObject().AddComponent<FirstSelected>();
    ResetCursor();
}

bool GamepadGUIController::InItem(SceneObject* panel) const {
    static const VirtualButton cancel("Cancel");
    const SceneObject* const top = Top();
    if (cancel.WasPressed() && (wasItemInUse_ || topBefore_ != top)) return true;
    return Input::IsTyping() || (top && (top != panel || IsItemInUse()));
}
bool GamepadGUIController::HasTheSay(SceneObject& panel) {
    return !instance || !instance->InItem(&panel);
}

bool GamepadGUIController::IsPanelActive(SceneObject* panel) const {
    return panel && Top() == panel;
}
bool GamepadGUIController::IsGUIActive() const {
    return InputEventManager::IsGamePadControlled && Top();
}
void GamepadGUIController::CleanScene() {
    panels.clear();
}

bool GamepadGUIController::IsCursorInsideOfChildren(const SceneObject& parent) const {
    return Focus::Get() && IsBelow(Focus::Get()->GetObject(), parent);
}
