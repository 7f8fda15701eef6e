#include "ui/creation/UICCColorBox.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Control.h"

COMPONENT(UICCColorBox, button, goActive)

void UICCColorBox::Fill(bool isActive, platform::Colour colour, OnClick callback) {
    UNBUILT;
}
void UICCColorBox::setActive(bool isActive) {
    UNBUILT;
}
void UICCColorBox::OnButtonClick() {
    UNBUILT;
}
void UICCColorBox::Start() {
    UNBUILT;
}
