/*
 * Removes its object on Start if the settings call for it, and otherwise gives its image the
 * picture of a gamepad button. ChangeConsoleButtonsForPC later shows or hides what is left. Both
 * lead to UpdateButton, which needs the image that Start has found.
 */
#include "services/utilities/DestroyByPlatform.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Image.h"
#include "services/settings/GameSettings.h"
#include "ui/input/ButtonsJoystick.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"

using namespace platform;

COMPONENT(DestroyByPlatform, buttonImage, loadButtonJoystick, buttonJoystick, destroyForStandalone,
          destroyForQualityLow, destroyForQualityMedium, destroyForQualityHigh, childToActivate, color_switch)

void DestroyByPlatform::Start() {
    Show(childToActivate, true);
    // Replaces an image set from outside; without loadButtonJoystick it is null and UpdateButton
    // does nothing.
    buttonImage = loadButtonJoystick ? GetObject().GetComponent<Image>() : nullptr;
    const int quality = GameSettings::graphics_quality;
    // destroyForStandalone is enough at every quality; the other three count only at their own
    // level.
    destroyed = destroyForStandalone || (quality == 0 && destroyForQualityLow) ||
                (quality == 1 && destroyForQualityMedium) || (quality == 2 && destroyForQualityHigh);
    if (destroyed)
        GetObject().Destroy();
    else
        UpdateButton();
}

void DestroyByPlatform::ChangeConsoleButtonsForPC() {
    // Without a gamepad in control the object stays as it is.
    if (InputEventManager::IsGamePadControlled)
        GetObject().SetActive(!destroyForStandalone &&
                              InputEventManager::currentPlatformType != GamepadPlatformType::None);
    if (GetObject().IsActiveSelf()) UpdateButton();
}

void DestroyByPlatform::UpdateButton() {
    // If there is no picture for the button, the old one keeps its tint too.
    if (const auto picture = buttonImage ? GamepadGUIController::GetButtonSprite(buttonJoystick) : nullptr) {
        buttonImage->picture = picture;
        buttonImage->tint = color_switch;
    }
}
