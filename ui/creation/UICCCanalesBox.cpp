#include "ui/creation/UICCCanalesBox.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "ui/creation/UICCCanales.h"

COMPONENT(UICCCanalesBox, channel, UIccc, selectedByDefault)

void UICCCanalesBox::Fill(UICCCanales* uIccc, bool available) {
    UNBUILT;
}
void UICCCanalesBox::OnClick() {
    UNBUILT;
}
void UICCCanalesBox::OnHover() {
    UNBUILT;
}
std::string UICCCanalesBox::GetChannelDescription() const {
    return UNBUILT;
}
void UICCCanalesBox::Select() {
    UNBUILT;
}
void UICCCanalesBox::UnSelect() {
    UNBUILT;
}
void UICCCanalesBox::Start() {
    UNBUILT;
}
