#include "simulation/narrative/NarrativaModa.h"

#include "platform/core/Unbuilt.h"

void NarrativaModa::CheckEmpezarPaso(int paso, bool extraSuccess, std::int64_t extraNum) {
    UNBUILT;
}
void NarrativaModa::InitPaso(int paso, bool extraSuccess, std::int64_t extraNum) {
    UNBUILT;
}
bool NarrativaModa::IsVisualObjectiveActive(EObjetivo objective) const {
    return UNBUILT;
}
void NarrativaModa::OnLoadSceneEvent() {
    UNBUILT;
}
void NarrativaModa::OnNewDayEvent() {
    UNBUILT;
}
void NarrativaModa::OnChannelStatsUpdateEvent() {
    UNBUILT;
}
void NarrativaModa::OnMoreThanOneCollaboratorEvent() {
    UNBUILT;
}
void NarrativaModa::OnAddMoneyEvent(float totalMoney) {
    UNBUILT;
}
void NarrativaModa::OnEventNotGoingEvent(bool payed) {
    UNBUILT;
}
void NarrativaModa::OnVideoPublishEvent() {
    UNBUILT;
}
void NarrativaModa::OnVideoEndEvent() {
    UNBUILT;
}
void NarrativaModa::OnJoinedNetworkEvent() {
    UNBUILT;
}
void NarrativaModa::OnFinEncargoEvent(bool success, std::int64_t idFriend) {
    UNBUILT;
}
void NarrativaModa::OnCanGoWorkEvent() {
    UNBUILT;
}
void NarrativaModa::OnNewPCPurchasedEvent() {
    UNBUILT;
}
void NarrativaModa::OnExamDoneEvent(bool pass, int mark) {
    UNBUILT;
}
void NarrativaModa::OnConfigureMobileEvent(int device) {
    UNBUILT;
}
void NarrativaModa::OnChangeHouseEvent(int house) {
    UNBUILT;
}
void NarrativaModa::OnNewTallerPurchasedEvent(int tallerType) {
    UNBUILT;
}
void NarrativaModa::OnSocialMediaMyMessage() {
    UNBUILT;
}
void NarrativaModa::OnSelfieMade() {
    UNBUILT;
}
void NarrativaModa::OnFintutorialInicial() {
    UNBUILT;
}
void NarrativaModa::OnTutorialCasa2InicioEnded() {
    UNBUILT;
}
void NarrativaModa::OnPasarelaPayedEvent() {
    UNBUILT;
}
void NarrativaModa::OnModaSetCreated(bool fromCollaborator) {
    UNBUILT;
}
void NarrativaModa::OnPostTutorialfinished(PostTutorial lesson) {
    UNBUILT;
}
bool NarrativaModa::CanAccessEncargos() const {
    return UNBUILT;
}
bool NarrativaModa::CanAccessTrabajo() const {
    return UNBUILT;
}
bool NarrativaModa::CanAccessPresentations() const {
    return UNBUILT;
}
bool NarrativaModa::CanAccessFerias() const {
    return UNBUILT;
}
bool NarrativaModa::CanAccessBlackBerry() const {
    return UNBUILT;
}
bool NarrativaModa::CanDiscountBlackBerry() const {
    return UNBUILT;
}
bool NarrativaModa::CanAccessIPhone() const {
    return UNBUILT;
}
bool NarrativaModa::CanDiscountIPhone() const {
    return UNBUILT;
}
bool NarrativaModa::CanAccessSamsung() const {
    return UNBUILT;
}
bool NarrativaModa::CanAccessNewPC() const {
    return UNBUILT;
}
bool NarrativaModa::CanAccessChangeHouse(int house) const {
    return UNBUILT;
}
bool NarrativaModa::CanAccessWhenTutorial() const {
    return UNBUILT;
}
bool NarrativaModa::CanCollaboratorsMakeCourses() const {
    return UNBUILT;
}
bool NarrativaModa::CanOrganizeModaCatwalk2() const {
    return UNBUILT;
}
bool NarrativaModa::CanOrganizeModaCatwalk3() const {
    return UNBUILT;
}
bool NarrativaModa::IsInCasa5PasarelaCreationStep() const {
    return UNBUILT;
}
bool NarrativaModa::IsInCasa6PasarelaCreationStep() const {
    return UNBUILT;
}
int NarrativaModa::RequisiteSubs_EndCasa2() const {
    return UNBUILT;
}
int NarrativaModa::RequisiteVideos_ColabCasa3() const {
    return UNBUILT;
}
int NarrativaModa::RequisiteVideos_EndCasa3() const {
    return UNBUILT;
}
int NarrativaModa::RequisiteMessagePublish_Casa2() const {
    return UNBUILT;
}
int NarrativaModa::RequisiteSelfies_Casa4() const {
    return UNBUILT;
}
std::int64_t NarrativaModa::ModaBrandId() const {
    return UNBUILT;
}
void NarrativaModa::CheckVideoProgress() {
    UNBUILT;
}
