#include "ui/channel/UIStrikeResolvePopup.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIStrikeResolvePopup)

void UIStrikeResolvePopup::Fill(std::int64_t id_video, int index, OnVideoStrikeResolved callback) {
    UNBUILT;
}
void UIStrikeResolvePopup::ButtonPay() {
    UNBUILT;
}
void UIStrikeResolvePopup::ButtonNetwork() {
    UNBUILT;
}
void UIStrikeResolvePopup::ButtonDelete() {
    UNBUILT;
}
void UIStrikeResolvePopup::Close() {
    UNBUILT;
}
void UIStrikeResolvePopup::OnEnable() {
    UNBUILT;
}
void UIStrikeResolvePopup::OnDisable() {
    UNBUILT;
}
