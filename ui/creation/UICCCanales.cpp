#include "ui/creation/UICCCanales.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Field.h"
#include "ui/creation/UICCCanalesBox.h"

COMPONENT(UICCCanales, boxes, inputChannelName, buttonNext)

void UICCCanales::onChannelTypeSelected() {
    UNBUILT;
}
void UICCCanales::SetFirstSelected() {
    UNBUILT;
}
void UICCCanales::SetInitialChannel() {
    UNBUILT;
}
void UICCCanales::Start() {
    UNBUILT;
}
void UICCCanales::OnEnable() {
    UNBUILT;
}
