// What the story line of the channel is told and asked.
#include "simulation/narrative/Narrativa.h"
#include "simulation/narrative/NarrativaDefinition.h"

Narrativa::Narrativa() : noStory_(std::make_unique<NarrativaDefinition>(*this)) {}
Narrativa::~Narrativa() = default;

NarrativaDefinition& Narrativa::Line() const {
    return narrativa ? *narrativa : *noStory_;
}

void Narrativa::OnNewDayEvent() {
    Line().OnNewDayEvent();
}
void Narrativa::OnNewHourEvent() {
    Line().OnNewHourEvent();
}
void Narrativa::OnChannelStatsUpdateEvent() {
    Line().OnChannelStatsUpdateEvent();
}
void Narrativa::OnMoreThanOneCollaboratorEvent() {
    Line().OnMoreThanOneCollaboratorEvent();
}
void Narrativa::OnAddMoneyEvent(float totalMoney) {
    Line().OnAddMoneyEvent(totalMoney);
}
void Narrativa::OnEventNotGoingEvent(bool payed) {
    Line().OnEventNotGoingEvent(payed);
}
void Narrativa::OnVideoPublishEvent() {
    Line().OnVideoPublishEvent();
}
void Narrativa::OnVideoEndEvent() {
    Line().OnVideoEndEvent();
}
void Narrativa::OnJoinedNetworkEvent() {
    Line().OnJoinedNetworkEvent();
}
void Narrativa::OnFinEncargoEvent(bool success, std::int64_t idFriend) {
    Line().OnFinEncargoEvent(success, idFriend);
}
void Narrativa::OnChangeExperienceEvent() {
    Line().OnChangeExperienceEvent();
}
void Narrativa::OnCanGoWorkEvent() {
    Line().OnCanGoWorkEvent();
}
void Narrativa::OnNewPCPurchasedEvent() {
    Line().OnNewPCPurchasedEvent();
}
void Narrativa::OnExamDoneEvent(bool pass, int mark) {
    Line().OnExamDoneEvent(pass, mark);
}
void Narrativa::OnConfigureMobileEvent(int device) {
    Line().OnConfigureMobileEvent(device);
}
void Narrativa::OnChangeHouseEvent(int house) {
    Line().OnChangeHouseEvent(house);
}
void Narrativa::OnNewInstrumentPurchasedEvent(int instrumentType) {
    Line().OnNewInstrumentPurchasedEvent(instrumentType);
}
void Narrativa::OnNewUtensilioPurchasedEvent(int utensilioType) {
    Line().OnNewUtensilioPurchasedEvent(utensilioType);
}
void Narrativa::OnNewTallerPurchasedEvent(int tallerType) {
    Line().OnNewTallerPurchasedEvent(tallerType);
}
void Narrativa::OnSocialMediaMyMessage() {
    Line().OnSocialMediaMyMessage();
}
void Narrativa::OnSelfieMade() {
    Line().OnSelfieMade();
}
void Narrativa::OnFintutorialInicial() {
    Line().OnFintutorialInicial();
}
void Narrativa::OnTutorialCasa2InicioEnded() {
    Line().OnTutorialCasa2InicioEnded();
}
void Narrativa::OnPasarelaPayedEvent() {
    Line().OnPasarelaPayedEvent();
}
void Narrativa::OnModaSetCreated(bool fromCollaborator) {
    Line().OnModaSetCreated(fromCollaborator);
}
void Narrativa::OnPostTutorialfinished(PostTutorial lesson) {
    Line().OnPostTutorialfinished(lesson);
}

bool Narrativa::CanAccessEncargos() const {
    return Line().CanAccessEncargos();
}
bool Narrativa::CanAccessTrabajo() const {
    return Line().CanAccessTrabajo();
}
bool Narrativa::CanAccessPresentations() const {
    return Line().CanAccessPresentations();
}
bool Narrativa::CanAccessFerias() const {
    return Line().CanAccessFerias();
}
bool Narrativa::CanAccessBlackBerry() const {
    return Line().CanAccessBlackBerry();
}
bool Narrativa::CanDiscountBlackBerry() const {
    return Line().CanDiscountBlackBerry();
}
bool Narrativa::CanAccessIPhone() const {
    return Line().CanAccessIPhone();
}
bool Narrativa::CanDiscountIPhone() const {
    return Line().CanDiscountIPhone();
}
bool Narrativa::CanAccessSamsung() const {
    return Line().CanAccessSamsung();
}
bool Narrativa::CanAccessNewPC() const {
    return Line().CanAccessNewPC();
}
bool Narrativa::CanAccessChangeHouse(int house) const {
    return Line().CanAccessChangeHouse(house);
}
bool Narrativa::CanAccessWhenTutorial() const {
    return Line().CanAccessWhenTutorial();
}
bool Narrativa::CanCollaboratorsMakeCourses() const {
    return Line().CanCollaboratorsMakeCourses();
}
bool Narrativa::CanOrganizeModaCatwalk2() const {
    return Line().CanOrganizeModaCatwalk2();
}
bool Narrativa::CanOrganizeModaCatwalk3() const {
    return Line().CanOrganizeModaCatwalk3();
}
bool Narrativa::IsInCasa5PasarelaCreationStep() const {
    return Line().IsInCasa5PasarelaCreationStep();
}
bool Narrativa::IsInCasa6PasarelaCreationStep() const {
    return Line().IsInCasa6PasarelaCreationStep();
}

int Narrativa::RequisiteSubs_EndCasa2() const {
    return Line().RequisiteSubs_EndCasa2();
}
int Narrativa::RequisiteVideos_ColabCasa3() const {
    return Line().RequisiteVideos_ColabCasa3();
}
int Narrativa::RequisiteVideos_EndCasa3() const {
    return Line().RequisiteVideos_EndCasa3();
}
int Narrativa::RequisiteMessagePublish_Casa2() const {
    return Line().RequisiteMessagePublish_Casa2();
}
int Narrativa::RequisiteSelfies_Casa4() const {
    return Line().RequisiteSelfies_Casa4();
}
std::int64_t Narrativa::ModaBrandId() const {
    return Line().ModaBrandId();
}
bool Narrativa::IsVisualObjectiveActive(EObjetivo objective) const {
    return Line().IsVisualObjectiveActive(objective);
}
