#include "ui/framework/UIWindowScreen.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Button.h"
#include "simulation/engine/Game.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"

using namespace platform;

COMPONENT_FROM(UIWindowScreen, UIGenericScreen, closeButton)

void UIWindowScreen::In(delegate_InFinished callback) {
    UIGenericScreen::In({});
    whileShown_.clear();
    whileShown_.push_back(closeButton->clicked.Subscribe([this] { OnButtonClose(); }));
    whileShown_.push_back(InputEventManager::OnCancel.Subscribe([this] {
        const Ref<GamepadGUIController> panels = GamepadGUIController::instance;
        if (!panels || !panels->InItem(&GetObject())) OnButtonClose();
    }));
    if (Game::instance && !Game::instance->loading) FillData();
    if (callback) callback();
}

void UIWindowScreen::OnButtonClose() {
    Out({});
}

void UIWindowScreen::OnDisable() {
    UIGenericScreen::OnDisable();
    whileShown_.clear();
}

SceneObject& UIWindowScreen::Instantiate(std::string_view path, SceneObject& list) {
    return World::Get().Instantiate(path, &list);
}

void UIWindowScreen::Clear(SceneObject& list) {
    for (const auto& box : list.GetChildren()) {
        box->SetActive(false);
        box->Destroy();
    }
}

void UIWindowScreen::BeginAt(Button& button) {
    if (GamepadGUIController::instance) GamepadGUIController::instance->SetFirstItem(&button);
}
