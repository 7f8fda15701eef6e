#include "ui/framework/UISavingWarning.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/Widget.h"

COMPONENT(UISavingWarning, warningIcon)

void UISavingWarning::OnDiskOperationStarted() {
    UNBUILT;
}
void UISavingWarning::OnDiskOperationEnded() {
    UNBUILT;
}
void UISavingWarning::Awake() {
    UNBUILT;
}
void UISavingWarning::OnEnable() {
    UNBUILT;
}
void UISavingWarning::OnDisable() {
    UNBUILT;
}
platform::Routine UISavingWarning::Hide() {
    return UNBUILT;
}
