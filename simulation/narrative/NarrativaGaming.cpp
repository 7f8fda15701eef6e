#include "simulation/narrative/NarrativaGaming.h"

#include "platform/core/Unbuilt.h"

void NarrativaGaming::CheckEmpezarPaso(int paso, bool extraSuccess, std::int64_t extraNum) {
    UNBUILT;
}
void NarrativaGaming::InitPaso(int paso, bool extraSuccess, std::int64_t extraNum) {
    UNBUILT;
}
bool NarrativaGaming::IsVisualObjectiveActive(EObjetivo objective) const {
    return UNBUILT;
}
void NarrativaGaming::OnLoadSceneEvent() {
    UNBUILT;
}
void NarrativaGaming::OnNewDayEvent() {
    UNBUILT;
}
void NarrativaGaming::OnChannelStatsUpdateEvent() {
    UNBUILT;
}
void NarrativaGaming::OnMoreThanOneCollaboratorEvent() {
    UNBUILT;
}
void NarrativaGaming::OnAddMoneyEvent(float totalMoney) {
    UNBUILT;
}
void NarrativaGaming::OnEventNotGoingEvent(bool payed) {
    UNBUILT;
}
void NarrativaGaming::OnVideoPublishEvent() {
    UNBUILT;
}
void NarrativaGaming::OnVideoEndEvent() {
    UNBUILT;
}
void NarrativaGaming::OnJoinedNetworkEvent() {
    UNBUILT;
}
void NarrativaGaming::OnFinEncargoEvent(bool success, std::int64_t idFriend) {
    UNBUILT;
}
void NarrativaGaming::OnCanGoWorkEvent() {
    UNBUILT;
}
void NarrativaGaming::OnNewPCPurchasedEvent() {
    UNBUILT;
}
void NarrativaGaming::OnExamDoneEvent(bool pass, int mark) {
    UNBUILT;
}
void NarrativaGaming::OnConfigureMobileEvent(int device) {
    UNBUILT;
}
void NarrativaGaming::OnChangeHouseEvent(int house) {
    UNBUILT;
}
void NarrativaGaming::OnSocialMediaMyMessage() {
    UNBUILT;
}
void NarrativaGaming::OnSelfieMade() {
    UNBUILT;
}
void NarrativaGaming::OnFintutorialInicial() {
    UNBUILT;
}
void NarrativaGaming::OnTutorialCasa2InicioEnded() {
    UNBUILT;
}
bool NarrativaGaming::CanAccessEncargos() const {
    return UNBUILT;
}
bool NarrativaGaming::CanAccessTrabajo() const {
    return UNBUILT;
}
bool NarrativaGaming::CanAccessPresentations() const {
    return UNBUILT;
}
bool NarrativaGaming::CanAccessFerias() const {
    return UNBUILT;
}
bool NarrativaGaming::CanAccessBlackBerry() const {
    return UNBUILT;
}
bool NarrativaGaming::CanDiscountBlackBerry() const {
    return UNBUILT;
}
bool NarrativaGaming::CanAccessIPhone() const {
    return UNBUILT;
}
bool NarrativaGaming::CanDiscountIPhone() const {
    return UNBUILT;
}
bool NarrativaGaming::CanAccessSamsung() const {
    return UNBUILT;
}
bool NarrativaGaming::CanAccessNewPC() const {
    return UNBUILT;
}
bool NarrativaGaming::CanAccessChangeHouse(int house) const {
    return UNBUILT;
}
bool NarrativaGaming::CanAccessWhenTutorial() const {
    return UNBUILT;
}
int NarrativaGaming::RequisiteSubs_EndCasa2() const {
    return UNBUILT;
}
int NarrativaGaming::RequisiteVideos_ColabCasa3() const {
    return UNBUILT;
}
int NarrativaGaming::RequisiteVideos_EndCasa3() const {
    return UNBUILT;
}
int NarrativaGaming::RequisiteMessagePublish_Casa2() const {
    return UNBUILT;
}
int NarrativaGaming::RequisiteSelfies_Casa4() const {
    return UNBUILT;
}
void NarrativaGaming::CheckVideoProgress() {
    UNBUILT;
}
