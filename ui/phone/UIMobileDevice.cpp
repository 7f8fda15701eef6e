#include "ui/phone/UIMobileDevice.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(UIMobileDevice)

bool UIMobileDevice::upgradeLikeDislikesAsync = false;

void UIMobileDevice::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIMobileDevice::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIMobileDevice::ShowMobile(ScreenType where) {
    UNBUILT;
}
void UIMobileDevice::HideMobile() {
    UNBUILT;
}
void UIMobileDevice::ButtonMainScreen() {
    UNBUILT;
}
void UIMobileDevice::ButtonOpenWall() {
    UNBUILT;
}
void UIMobileDevice::ButtonOpenFriends() {
    UNBUILT;
}
void UIMobileDevice::ButtonOpenNotifications() {
    UNBUILT;
}
void UIMobileDevice::ButtonOpenAgenda() {
    UNBUILT;
}
void UIMobileDevice::ButtonOpenSelfie() {
    UNBUILT;
}
void UIMobileDevice::OnTutorialReady() {
    UNBUILT;
}
void UIMobileDevice::OnTutorialChange(EObjective objective) {
    UNBUILT;
}
void UIMobileDevice::ShowWall(int tab) {
    UNBUILT;
}
void UIMobileDevice::leftTab() {
    UNBUILT;
}
void UIMobileDevice::rightTab() {
    UNBUILT;
}
void UIMobileDevice::loadTab() {
    UNBUILT;
}
void UIMobileDevice::LoadWallAll() {
    UNBUILT;
}
void UIMobileDevice::LoadWallOwn() {
    UNBUILT;
}
void UIMobileDevice::LoadWallFans() {
    UNBUILT;
}
void UIMobileDevice::LoadWallBrand() {
    UNBUILT;
}
void UIMobileDevice::LoadWallNetwork() {
    UNBUILT;
}
void UIMobileDevice::LoadWallInfluencers() {
    UNBUILT;
}
void UIMobileDevice::HideAllBoxes() {
    UNBUILT;
}
void UIMobileDevice::OpenDestacados() {
    UNBUILT;
}
void UIMobileDevice::OnClickOpenPostScreen() {
    UNBUILT;
}
void UIMobileDevice::FillPublishList() {
    UNBUILT;
}
void UIMobileDevice::FillNextPublishMessage() {
    UNBUILT;
}
void UIMobileDevice::CancelPost() {
    UNBUILT;
}
void UIMobileDevice::Publicar(const DAO::Socialmedia_publish_data& message, std::int64_t motivation) {
    UNBUILT;
}
void UIMobileDevice::PrepareNewMessage(std::string text, std::shared_ptr<platform::Picture> picture,
                                       bool is_selfie) {
    UNBUILT;
}
void UIMobileDevice::ButtonSendNewMessageWall() {
    UNBUILT;
}
void UIMobileDevice::ButtonCancelMessageWall() {
    UNBUILT;
}
void UIMobileDevice::resetScreen() {
    UNBUILT;
}
void UIMobileDevice::PreparePromoteMessage(std::string text, std::shared_ptr<platform::Picture> picture,
                                           VideoMaker* video, int price) {
    UNBUILT;
}
void UIMobileDevice::ButtonSendPromotedMessagetoWall() {
    UNBUILT;
}
void UIMobileDevice::ShowFriends() {
    UNBUILT;
}
UIMobileFriendBox* UIMobileDevice::GetFriendBox(std::int64_t id) {
    return UNBUILT;
}
void UIMobileDevice::ShowAgenda() {
    UNBUILT;
}
void UIMobileDevice::ShowNotifications() {
    UNBUILT;
}
void UIMobileDevice::LoadNotifications() {
    UNBUILT;
}
void UIMobileDevice::ShowSelfie() {
    UNBUILT;
}
void UIMobileDevice::LoadSelfie() {
    UNBUILT;
}
void UIMobileDevice::LoadPhone() {
    UNBUILT;
}
void UIMobileDevice::DestroyMovil() {
    UNBUILT;
}
