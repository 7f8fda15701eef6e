#include "ui/shops/music/UISongListHolderButton.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/PointerEvent.h"

COMPONENT(UISongListHolderButton)

void UISongListHolderButton::OnPointerEnter(platform::PointerEvent& event) {
    UNBUILT;
}
void UISongListHolderButton::OnPointerExit(platform::PointerEvent& event) {
    UNBUILT;
}
