#include "ui/phone/UIMobileWallBox.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Label.h"

COMPONENT(UIMobileWallBox)

void UIMobileWallBox::Init(DAO::Social_network& post, platform::Colour colour) {
    UNBUILT;
}
void UIMobileWallBox::ButtonOpenProfile() {
    UNBUILT;
}
platform::Routine UIMobileWallBox::UpgradeNumberAsync(platform::Ref<platform::Label> text, int start, int end,
                                                      float spinTime) {
    UNBUILT;
    co_return;
}
void UIMobileWallBox::UpgradeNumber(platform::Ref<platform::Label> text, int start, int end, float spinTime) {
    UNBUILT;
}
