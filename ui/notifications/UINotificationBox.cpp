#include "ui/notifications/UINotificationBox.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"

COMPONENT(UINotificationBox, subjectTitle, subjectDescription, subjectImage)

void UINotificationBox::Init(const UINotification::Data& data) {
    UNBUILT;
}
void UINotificationBox::HideNotification(float destroyTime) {
    UNBUILT;
}
void UINotificationBox::OnButtonClick() {
    UNBUILT;
}
void UINotificationBox::EnableInteractable(bool on) {
    UNBUILT;
}
void UINotificationBox::OnEnable() {
    UNBUILT;
}
void UINotificationBox::Update() {
    UNBUILT;
}
platform::Routine UINotificationBox::WaitAndHide() {
    return UNBUILT;
}
