#include "simulation/narrative/NarrativaMusic.h"

#include "platform/core/Unbuilt.h"

void NarrativaMusic::CheckEmpezarPaso(int paso, bool extraSuccess, std::int64_t extraNum) {
    UNBUILT;
}
void NarrativaMusic::InitPaso(int paso, bool extraSuccess, std::int64_t extraNum) {
    UNBUILT;
}
bool NarrativaMusic::IsVisualObjectiveActive(EObjetivo objective) const {
    return UNBUILT;
}
void NarrativaMusic::OnLoadSceneEvent() {
    UNBUILT;
}
void NarrativaMusic::OnNewDayEvent() {
    UNBUILT;
}
void NarrativaMusic::OnChannelStatsUpdateEvent() {
    UNBUILT;
}
void NarrativaMusic::OnMoreThanOneCollaboratorEvent() {
    UNBUILT;
}
void NarrativaMusic::OnAddMoneyEvent(float totalMoney) {
    UNBUILT;
}
void NarrativaMusic::OnEventNotGoingEvent(bool payed) {
    UNBUILT;
}
void NarrativaMusic::OnVideoPublishEvent() {
    UNBUILT;
}
void NarrativaMusic::OnVideoEndEvent() {
    UNBUILT;
}
void NarrativaMusic::OnJoinedNetworkEvent() {
    UNBUILT;
}
void NarrativaMusic::OnFinEncargoEvent(bool success, std::int64_t idFriend) {
    UNBUILT;
}
void NarrativaMusic::OnCanGoWorkEvent() {
    UNBUILT;
}
void NarrativaMusic::OnNewPCPurchasedEvent() {
    UNBUILT;
}
void NarrativaMusic::OnExamDoneEvent(bool pass, int mark) {
    UNBUILT;
}
void NarrativaMusic::OnConfigureMobileEvent(int device) {
    UNBUILT;
}
void NarrativaMusic::OnChangeHouseEvent(int house) {
    UNBUILT;
}
void NarrativaMusic::OnNewInstrumentPurchasedEvent(int instrumentType) {
    UNBUILT;
}
void NarrativaMusic::OnSocialMediaMyMessage() {
    UNBUILT;
}
void NarrativaMusic::OnSelfieMade() {
    UNBUILT;
}
void NarrativaMusic::OnFintutorialInicial() {
    UNBUILT;
}
void NarrativaMusic::OnTutorialCasa2InicioEnded() {
    UNBUILT;
}
bool NarrativaMusic::CanAccessEncargos() const {
    return UNBUILT;
}
bool NarrativaMusic::CanAccessTrabajo() const {
    return UNBUILT;
}
bool NarrativaMusic::CanAccessPresentations() const {
    return UNBUILT;
}
bool NarrativaMusic::CanAccessFerias() const {
    return UNBUILT;
}
bool NarrativaMusic::CanAccessBlackBerry() const {
    return UNBUILT;
}
bool NarrativaMusic::CanDiscountBlackBerry() const {
    return UNBUILT;
}
bool NarrativaMusic::CanAccessIPhone() const {
    return UNBUILT;
}
bool NarrativaMusic::CanDiscountIPhone() const {
    return UNBUILT;
}
bool NarrativaMusic::CanAccessSamsung() const {
    return UNBUILT;
}
bool NarrativaMusic::CanAccessNewPC() const {
    return UNBUILT;
}
bool NarrativaMusic::CanAccessChangeHouse(int house) const {
    return UNBUILT;
}
bool NarrativaMusic::CanAccessWhenTutorial() const {
    return UNBUILT;
}
int NarrativaMusic::RequisiteSubs_EndCasa2() const {
    return UNBUILT;
}
int NarrativaMusic::RequisiteVideos_ColabCasa3() const {
    return UNBUILT;
}
int NarrativaMusic::RequisiteVideos_EndCasa3() const {
    return UNBUILT;
}
int NarrativaMusic::RequisiteMessagePublish_Casa2() const {
    return UNBUILT;
}
int NarrativaMusic::RequisiteSelfies_Casa4() const {
    return UNBUILT;
}
void NarrativaMusic::CheckVideoProgress() {
    UNBUILT;
}
