/*
 * Shows one of five pictures of the controls, chosen by the device in use at the moment of the
 * call. The panel doesn't follow later changes by itself, so UpdatePanelsvisibility has to run
 * each time before it is opened, as Show does.
 */
#include "ui/framework/UIOptionsScreen_PanelControls.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "ui/input/InputEventManager.h"

using namespace platform;

COMPONENT(UIOptionsScreen_PanelControls, switchJoycon, switchPro, ps4, xbox, pcMouse)

void UIOptionsScreen_PanelControls::Init() {
    Hide();
}
void UIOptionsScreen_PanelControls::Hide() {
    GetObject().SetActive(false);
}
void UIOptionsScreen_PanelControls::Show() {
    UpdatePanelsvisibility();
    GetObject().SetActive(true);
}

void UIOptionsScreen_PanelControls::UpdatePanelsvisibility() {
    // Without a gamepad in use, currentPlatformType is ignored, whatever it holds.
    const GamepadPlatformType kind = InputEventManager::IsGamePadControlled
                                         ? InputEventManager::currentPlatformType
                                         : GamepadPlatformType::None;
    // A gamepad that matches none of the named kinds gets the xbox picture.
    const Ref<SceneObject>& shown = kind == GamepadPlatformType::None           ? pcMouse
                                    : kind == GamepadPlatformType::PS4          ? ps4
                                    : kind == GamepadPlatformType::SwitchJoycon ? switchJoycon
                                    : kind == GamepadPlatformType::SwitchPro    ? switchPro
                                                                                : xbox;
    // Pictures that are not set are skipped; if the chosen one is not set, the others are still
    // hidden.
    for (const auto& picture : {switchJoycon, switchPro, ps4, xbox, pcMouse})
        if (picture) picture->SetActive(picture == shown);
}
