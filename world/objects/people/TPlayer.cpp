#include "world/objects/people/TPlayer.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TPlayer, TActionObject)

void TPlayer::Start() {
    UNBUILT;
}
void TPlayer::OnDestroy() {
    UNBUILT;
}
void TPlayer::ClickedObject(platform::vec3) {
    UNBUILT;
}
void TPlayer::OnActionClicked(int) {
    UNBUILT;
}
void TPlayer::ClickedPlayerChar(int) {
    UNBUILT;
}
platform::Ref<CameraWebCamRealtimeRT> TPlayer::GetCameraWebcamController() const {
    return UNBUILT;
}
void TPlayer::CreateSellerMenu() {
    UNBUILT;
}
void TPlayer::CreateCompanyNPCMenu() {
    UNBUILT;
}
void TPlayer::CreateNormalVidstarMenu() {
    UNBUILT;
}
EOrderActions TPlayer::GetOrderForFriendAction(EFriendActions) {
    return UNBUILT;
}
void TPlayer::RecordInterview() {
    UNBUILT;
}
void TPlayer::RecordVLog() {
    UNBUILT;
}
