#include "simulation/narrative/Narrativa.h"

#include "platform/core/Unbuilt.h"

platform::Ref<VidstarController> friend_, Narrativa::oldMe_;

void Narrativa::Init(ChannelType type) {
    UNBUILT;
}
void Narrativa::Reset() {
    UNBUILT;
}
void Narrativa::EmpezarPaso(std::int64_t paso) {
    UNBUILT;
}
void Narrativa::CompletarPaso(std::int64_t paso) {
    UNBUILT;
}
bool Narrativa::IsPasoStarted(std::int64_t paso) const {
    return UNBUILT;
}
bool Narrativa::IsPasoCompleted(std::int64_t paso) const {
    return UNBUILT;
}
float Narrativa::GetDateOfPaso(std::int64_t paso) const {
    return UNBUILT;
}
DAO::Link<DAO::Player_data> Narrativa::GetNarrativaInfo(std::string_view key) {
    return UNBUILT;
}
void Narrativa::SetNarrativaInfo(std::string_view key, std::string_view value) {
    UNBUILT;
}
void Narrativa::UpdateObjetivos(EObjetivo objective, bool assist) {
    UNBUILT;
}
std::string Narrativa::GetObjectiveTitle(EObjetivo objective) const {
    return UNBUILT;
}
std::string Narrativa::GetObjectiveDesc(EObjetivo objective) const {
    return UNBUILT;
}
std::string Narrativa::GetObjectiveObj(EObjetivo objective) const {
    return UNBUILT;
}
void Narrativa::OnLoadSceneEvent() {
    UNBUILT;
}
bool Narrativa::CanReceiveMoneyFromvideos() const {
    return UNBUILT;
}
bool Narrativa::HaveMoreSubscribersThan(std::int64_t milestone) const {
    return UNBUILT;
}
platform::Ref<VidstarController> Narrativa::GetVidstarController() {
    return UNBUILT;
}
platform::Ref<VidstarController> Narrativa::GetOldMeController() {
    return UNBUILT;
}
platform::Ref<VidstarController> Narrativa::GetVidstar_CollaboratorCandidate(int max_level) {
    return UNBUILT;
}
DAO::Link<DAO::Friend_data> Narrativa::GetFriend(std::int64_t vidstarId) {
    return UNBUILT;
}
void Narrativa::StartFriendComeHome(std::int64_t fromPaso, Callback callback) {
    UNBUILT;
}
void Narrativa::StartNPCComeHome(std::int64_t fromPaso, VidstarController& vidstar, Callback callback) {
    UNBUILT;
}
AI_Talk* Narrativa::GetAITalk() const {
    return UNBUILT;
}
void Narrativa::ReleaseNPCTalkAI() {
    UNBUILT;
}
void Narrativa::DestroyAITalk() {
    UNBUILT;
}
void Narrativa::ShowPopupHomo(std::string_view title, std::string_view text, Callback callback) {
    UNBUILT;
}
void Narrativa::ShowPopupNPCHomo(VidstarController& vidstar, std::string_view title, std::string_view text,
                                 Callback callback) {
    UNBUILT;
}
void Narrativa::ShowPopupBi(std::string_view title, std::string_view text, Answer callback) {
    UNBUILT;
}
void Narrativa::ShowPopupNPCBi(VidstarController& vidstar, std::string_view title, std::string_view text,
                               Answer callback) {
    UNBUILT;
}
void Narrativa::ShowPopupRival(std::string_view title, std::string_view text, Callback callback) {
    UNBUILT;
}
void Narrativa::ShowCPMScreen() {
    UNBUILT;
}
void Narrativa::ShowDoorHighlight() {
    UNBUILT;
}
DAO::Link<DAO::Event> Narrativa::CreateEvent(std::int64_t eventDataID, std::int64_t cost, float date,
                                             std::string_view friendsRow) {
    return UNBUILT;
}
DAO::Link<DAO::Event> Narrativa::CreatePresentationMobile(int mobile, std::int64_t friendId,
                                                          std::int64_t cost, float dateDelay) {
    return UNBUILT;
}
DAO::Link<DAO::Event> Narrativa::CreateConcierto(EType type, std::int64_t minPlayers,
                                                 std::int64_t instrumentID, std::int64_t songID,
                                                 std::int64_t friendId, std::int64_t cost,
                                                 std::int64_t dateDelay, std::int64_t scoreToBeat) {
    return UNBUILT;
}
DAO::Link<DAO::Event> Narrativa::CreateDesafioCocina(EType type, bool withFriend,
                                                     const std::vector<int>& dishes, std::int64_t cost,
                                                     std::int64_t dateDelay, bool hasScoreToBeat) {
    return UNBUILT;
}
DAO::Link<DAO::Event> Narrativa::CreatePasarelaModa(EType type, std::int64_t showModaId, std::int64_t brandId,
                                                    std::int64_t cost, std::int64_t dateDelay,
                                                    std::int64_t scoreToBeat) {
    return UNBUILT;
}
DAO::Link<DAO::Event> Narrativa::CreateModaStudio(std::int64_t modaDataId, std::int64_t brandId,
                                                  std::int64_t dateDelay) {
    return UNBUILT;
}
platform::Ref<Story> Narrativa::Createstory(std::int64_t storyDataId, float duration) {
    return UNBUILT;
}
platform::Ref<Story> Narrativa::GetCurrentStory(std::int64_t storyDataId, float duration) {
    return UNBUILT;
}
void Narrativa::AddMoney(float money) {
    UNBUILT;
}
void Narrativa::ChangeFriendRelation(std::int64_t idFriend, EFriendRelation newRelation, bool isTop) {
    UNBUILT;
}
void Narrativa::DecrementRelationLevel(std::int64_t idFriend, float quant) {
    UNBUILT;
}
void Narrativa::RemoveOneCollaborator() {
    UNBUILT;
}
TGenericInstrument* Narrativa::GetOneRemovableInstrument() const {
    return UNBUILT;
}
void Narrativa::RemoveOneInstrument(TGenericInstrument& instrument) {
    UNBUILT;
}
void Narrativa::ChangeVidstarHouse(int newHouseNum) {
    UNBUILT;
}
void Narrativa::SetZelviNumberOne() {
    UNBUILT;
}
bool Narrativa::CanPostTutorialStart(PostTutorial lesson) const {
    return UNBUILT;
}
bool Narrativa::StartPostTutorial(PostTutorial lesson) {
    return UNBUILT;
}
void Narrativa::SkipTutorial() {
    UNBUILT;
}
bool Narrativa::ImInHouse(int houseType) const {
    return UNBUILT;
}
bool Narrativa::HaveMoneyToMoveFrom(int currentHouse) const {
    return UNBUILT;
}
float Narrativa::GetCurrentDay() const {
    return UNBUILT;
}
int Narrativa::GetNumberCollaborators() const {
    return UNBUILT;
}
int Narrativa::GetNumberComputersActive() const {
    return UNBUILT;
}
bool Narrativa::ImIntheBestNetwork() const {
    return UNBUILT;
}
bool Narrativa::ImInAnyNetwork() const {
    return UNBUILT;
}
int Narrativa::GetRanking() const {
    return UNBUILT;
}
platform::Ref<VidstarController> Narrativa::GetVidstarAtRanking(int rankNum) const {
    return UNBUILT;
}
DAO::Link<DAO::Event> Narrativa::GetPresentationEvent(int mobile) const {
    return UNBUILT;
}
EventDAO::Events Narrativa::GetPastEvents(std::int64_t dataid) const {
    return UNBUILT;
}
EventDAO::Events Narrativa::GetPastPasarelasCreatedByMe(float fromDate) const {
    return UNBUILT;
}
DAO::Link<DAO::Concert_data> Narrativa::GetConcertData(const DAO::Event& eve) const {
    return UNBUILT;
}
DAO::Link<DAO::Cocina_desafio_data> Narrativa::GetDesafioData(const DAO::Event& eve) const {
    return UNBUILT;
}
DAO::Link<DAO::Moda_catwalk_data> Narrativa::GetCatwalkData(const DAO::Event& eve) const {
    return UNBUILT;
}
int Narrativa::GetVideosDoneFromCollaborators(std::int64_t channelId, std::int64_t vidstarId) const {
    return UNBUILT;
}
int Narrativa::GetVideosDoneSinceDate(std::int64_t channelId, float date) const {
    return UNBUILT;
}
std::int64_t Narrativa::GetVidstarID() const {
    return UNBUILT;
}
std::string Narrativa::GetVidstarName() const {
    return UNBUILT;
}
int Narrativa::SocialMediaPublishCount() const {
    return UNBUILT;
}
int Narrativa::NumSelfiesMade() const {
    return UNBUILT;
}
