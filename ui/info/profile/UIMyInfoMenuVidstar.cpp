#include "ui/info/profile/UIMyInfoMenuVidstar.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIMyInfoMenuVidstar)

void UIMyInfoMenuVidstar::Add(VidstarController& vidstar,
                              UIMyInfoMenuVidstarItem::Delegate_OnPointerEnter callback, bool odd,
                              UIMyInfoScreen& screen, bool hire) {
    UNBUILT;
}
UIMyInfoMenuVidstarItem* UIMyInfoMenuVidstar::GetItem() {
    return UNBUILT;
}
void UIMyInfoMenuVidstar::Open() {
    UNBUILT;
}
void UIMyInfoMenuVidstar::Close() {
    UNBUILT;
}
void UIMyInfoMenuVidstar::ToggleOpenClose() {
    UNBUILT;
}
void UIMyInfoMenuVidstar::Empty() {
    UNBUILT;
}
void UIMyInfoMenuVidstar::SetActiveLastAdded(int id) {
    UNBUILT;
}
