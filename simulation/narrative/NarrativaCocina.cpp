#include "simulation/narrative/NarrativaCocina.h"

#include "platform/core/Unbuilt.h"

void NarrativaCocina::CheckEmpezarPaso(int paso, bool extraSuccess, std::int64_t extraNum) {
    UNBUILT;
}
void NarrativaCocina::InitPaso(int paso, bool extraSuccess, std::int64_t extraNum) {
    UNBUILT;
}
bool NarrativaCocina::IsVisualObjectiveActive(EObjetivo objective) const {
    return UNBUILT;
}
void NarrativaCocina::OnLoadSceneEvent() {
    UNBUILT;
}
void NarrativaCocina::OnNewDayEvent() {
    UNBUILT;
}
void NarrativaCocina::OnChannelStatsUpdateEvent() {
    UNBUILT;
}
void NarrativaCocina::OnMoreThanOneCollaboratorEvent() {
    UNBUILT;
}
void NarrativaCocina::OnAddMoneyEvent(float totalMoney) {
    UNBUILT;
}
void NarrativaCocina::OnEventNotGoingEvent(bool payed) {
    UNBUILT;
}
void NarrativaCocina::OnVideoPublishEvent() {
    UNBUILT;
}
void NarrativaCocina::OnVideoEndEvent() {
    UNBUILT;
}
void NarrativaCocina::OnJoinedNetworkEvent() {
    UNBUILT;
}
void NarrativaCocina::OnFinEncargoEvent(bool success, std::int64_t idFriend) {
    UNBUILT;
}
void NarrativaCocina::OnCanGoWorkEvent() {
    UNBUILT;
}
void NarrativaCocina::OnNewPCPurchasedEvent() {
    UNBUILT;
}
void NarrativaCocina::OnExamDoneEvent(bool pass, int mark) {
    UNBUILT;
}
void NarrativaCocina::OnConfigureMobileEvent(int device) {
    UNBUILT;
}
void NarrativaCocina::OnChangeHouseEvent(int house) {
    UNBUILT;
}
void NarrativaCocina::OnNewUtensilioPurchasedEvent(int utensilioType) {
    UNBUILT;
}
void NarrativaCocina::OnSocialMediaMyMessage() {
    UNBUILT;
}
void NarrativaCocina::OnSelfieMade() {
    UNBUILT;
}
void NarrativaCocina::OnFintutorialInicial() {
    UNBUILT;
}
void NarrativaCocina::OnTutorialCasa2InicioEnded() {
    UNBUILT;
}
bool NarrativaCocina::CanAccessEncargos() const {
    return UNBUILT;
}
bool NarrativaCocina::CanAccessTrabajo() const {
    return UNBUILT;
}
bool NarrativaCocina::CanAccessPresentations() const {
    return UNBUILT;
}
bool NarrativaCocina::CanAccessFerias() const {
    return UNBUILT;
}
bool NarrativaCocina::CanAccessBlackBerry() const {
    return UNBUILT;
}
bool NarrativaCocina::CanDiscountBlackBerry() const {
    return UNBUILT;
}
bool NarrativaCocina::CanAccessIPhone() const {
    return UNBUILT;
}
bool NarrativaCocina::CanDiscountIPhone() const {
    return UNBUILT;
}
bool NarrativaCocina::CanAccessSamsung() const {
    return UNBUILT;
}
bool NarrativaCocina::CanAccessNewPC() const {
    return UNBUILT;
}
bool NarrativaCocina::CanAccessChangeHouse(int house) const {
    return UNBUILT;
}
bool NarrativaCocina::CanAccessWhenTutorial() const {
    return UNBUILT;
}
int NarrativaCocina::RequisiteSubs_EndCasa2() const {
    return UNBUILT;
}
int NarrativaCocina::RequisiteVideos_ColabCasa3() const {
    return UNBUILT;
}
int NarrativaCocina::RequisiteVideos_EndCasa3() const {
    return UNBUILT;
}
int NarrativaCocina::RequisiteMessagePublish_Casa2() const {
    return UNBUILT;
}
int NarrativaCocina::RequisiteSelfies_Casa4() const {
    return UNBUILT;
}
void NarrativaCocina::CheckVideoProgress() {
    UNBUILT;
}
