#include "services/utilities/DestroyByPlatform.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Image.h"
#include "ui/input/ButtonsJoystick.h"

COMPONENT(DestroyByPlatform, buttonImage, loadButtonJoystick, buttonJoystick, destroyForStandalone,
          destroyForQualityLow, destroyForQualityMedium, destroyForQualityHigh, childToActivate, color_switch)

void DestroyByPlatform::ChangeConsoleButtonsForPC() {
    UNBUILT;
}
void DestroyByPlatform::Start() {
    UNBUILT;
}
