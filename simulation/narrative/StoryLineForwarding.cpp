// Passes events and questions on to the story line of the channel.
#include "data/DAOExcel.h"
#include "data/tables/Game_balance_narrativa.h"
#include "services/interface/PostTutorial.h"
#include "simulation/narrative/EObjetivo.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/narrative/NarrativaDefinition.h"
#include "simulation/shops/TechnologyDAO.h"

using Phone = TechnologyDAO::EMobiles;

// ---- Events after which any step may be due

void Narrativa::OnLoadSceneEvent() {
    Line().OnProgress();
}
void Narrativa::OnNewDayEvent() {
    Line().OnProgress();
}
void Narrativa::OnChannelStatsUpdateEvent() {
    Line().OnProgress();
}
void Narrativa::OnMoreThanOneCollaboratorEvent() {
    Line().OnProgress();
}
void Narrativa::OnAddMoneyEvent(float) {
    Line().OnProgress();
}
void Narrativa::OnVideoPublishEvent() {
    Line().OnProgress();
}
void Narrativa::OnVideoEndEvent() {
    Line().OnProgress();
}
void Narrativa::OnNewPCPurchasedEvent() {
    Line().OnProgress();
}
void Narrativa::OnSocialMediaMyMessage() {
    Line().OnProgress();
}
void Narrativa::OnSelfieMade() {
    Line().OnProgress();
}
void Narrativa::OnPostTutorialfinished(PostTutorial) {
    Line().OnProgress();
}

// ---- Events that belong to one step

void Narrativa::OnFintutorialInicial() {
    Line().OnReported(Paso::Casa1_FinTutorial);
}
void Narrativa::OnCanGoWorkEvent() {
    Line().OnReported(Paso::Casa1_Trabajar);
}
void Narrativa::OnExamDoneEvent(bool, int) {
    Line().OnReported(Paso::Casa1_Examen);
}
void Narrativa::OnPasarelaPayedEvent() {
    Line().OnReported(Paso::Casa1_PasarelaRegistro);
}
void Narrativa::OnTutorialCasa2InicioEnded() {
    Line().OnReported(Paso::Casa2_EventoblackBerry);
}
void Narrativa::OnJoinedNetworkEvent() {
    Line().OnReported(Paso::Casa4_AlgunaNetwork);
}
void Narrativa::OnConfigureMobileEvent(int device) {
    if (Phone(device) == Phone::Blackberry) Line().OnReported(Paso::Casa2_EventoblackBerryBuy);
    if (Phone(device) == Phone::Iphone) Line().OnReported(Paso::Casa4_IPhoneBuy);
}
void Narrativa::OnChangeHouseEvent(int house) {
    if (house == 1) Line().OnReported(Paso::Casa2_Cambiar);
}

// ---- Events that a story line handles itself

void Narrativa::OnEventNotGoingEvent(bool payed) {
    Line().OnEventNotGoingEvent(payed);
}
void Narrativa::OnFinEncargoEvent(bool success, std::int64_t idFriend) {
    Line().OnFinEncargoEvent(success, idFriend);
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
void Narrativa::OnModaSetCreated(bool fromCollaborator) {
    Line().OnModaSetCreated(fromCollaborator);
}

// ---- What the story allows by now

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
bool Narrativa::CanOrganizeModaCatwalk1() const {
    return Line().CanOrganizeModaCatwalk1();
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
bool Narrativa::CanReceiveMoneyFromvideos() const {
    return narrativa_ &&
           HaveMoreSubscribersThan(
               DAO::DAOExcel::Game_balance_narrativa->RequisitoSubscriptores_PrimerEncargo->Value);
}

// ---- What the story asks for

int Narrativa::RequisiteSubs_EndCasa2() const {
    return narrativa_ ? int(DAO::DAOExcel::Game_balance_narrativa->RequisitoSubscriptores_IrCasa3->Value) : 0;
}
int Narrativa::RequisiteVideos_ColabCasa3() const {
    return narrativa_ ? int(DAO::DAOExcel::Game_balance_narrativa->Casa3_MinVideosTo_NewPC->Value) : 0;
}
int Narrativa::RequisiteVideos_EndCasa3() const {
    return narrativa_ ? int(DAO::DAOExcel::Game_balance_narrativa->Casa3_MinVideosTo_NewHouse->Value) : 0;
}
int Narrativa::RequisiteMessagePublish_Casa2() const {
    return narrativa_ ? int(DAO::DAOExcel::Game_balance_narrativa->Casa2_MinblackberryPublications->Value)
                      : 0;
}
int Narrativa::RequisiteSelfies_Casa4() const {
    return narrativa_ ? int(DAO::DAOExcel::Game_balance_narrativa->Casa4_MinSelfiesMade->Value) : 0;
}
std::int64_t Narrativa::ModaBrandId() const {
    return Line().ModaBrandId();
}
bool Narrativa::IsVisualObjectiveActive(EObjetivo objective) const {
    return Line().IsVisualObjectiveActive(objective);
}
