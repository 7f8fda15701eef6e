#include "ui/widgets/CustomToggle.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Label.h"

COMPONENT(CustomToggle, checkmarks, labels, colorLabelDefault, colorLabelDisabled, colorLabelActive)

void CustomToggle::SetDirection(int direction) {
    UNBUILT;
}
void CustomToggle::SetInteractable(bool on) {
    UNBUILT;
}
void CustomToggle::SetDirectionInteractable(int direction) {
    UNBUILT;
}
void CustomToggle::OnButtonPress() {
    UNBUILT;
}
void CustomToggle::RecalculateVisuals() {
    UNBUILT;
}
void CustomToggle::Awake() {
    UNBUILT;
}
