#include "simulation/narrative/Narrativa.h"

#include "platform/core/Unbuilt.h"

void Narrativa::Init(ChannelType type) {
    UNBUILT;
}
bool Narrativa::IsPasoCompleted(int paso) const {
    return UNBUILT;
}
bool Narrativa::CanAccessFerias() const {
    return UNBUILT;
}
platform::Ref<VidstarController> Narrativa::GetOldMeController() {
    return UNBUILT;
}
platform::Ref<VidstarController> Narrativa::GetVidstarController() {
    return UNBUILT;
}
void Narrativa::OnNewHourEvent() {
    UNBUILT;
}
void Narrativa::OnNewDayEvent() {
    UNBUILT;
}
void Narrativa::OnLoadSceneEvent() {
    UNBUILT;
}
void Narrativa::OnChangeHouseEvent(int house) {
    UNBUILT;
}
void Narrativa::OnAddMoneyEvent(float money) {
    UNBUILT;
}
void Narrativa::OnChangeExperienceEvent() {
    UNBUILT;
}
void Narrativa::OnChannelStatsUpdateEvent() {
    UNBUILT;
}
void Narrativa::OnConfigureMobileEvent(int model) {
    UNBUILT;
}
void Narrativa::OnNewPCPurchasedEvent() {
    UNBUILT;
}
void Narrativa::OnMoreThanOneCollaboratorEvent() {
    UNBUILT;
}
void Narrativa::OnJoinedNetworkEvent() {
    UNBUILT;
}
void Narrativa::OnSelfieMade() {
    UNBUILT;
}
void Narrativa::OnSocialMediaMyMessage() {
    UNBUILT;
}
