#include "ui/info/profile/UIMyInfoMenuVidstarItem.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIMyInfoMenuVidstarItem)

void UIMyInfoMenuVidstarItem::Fill(VidstarController& vidstar, Delegate_OnPointerEnter callback, bool odd,
                                   UIMyInfoScreen& screen, bool hire) {
    UNBUILT;
}
void UIMyInfoMenuVidstarItem::EnableTriggerenter() {
    UNBUILT;
}
void UIMyInfoMenuVidstarItem::OnSelect() {
    UNBUILT;
}
void UIMyInfoMenuVidstarItem::OnDismiss() {
    UNBUILT;
}
void UIMyInfoMenuVidstarItem::SetActive() {
    UNBUILT;
}
void UIMyInfoMenuVidstarItem::SetInactive() {
    UNBUILT;
}
