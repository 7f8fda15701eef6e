#include "simulation/engine/Game.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/vidstar/VidstarController.h"

COMPONENT(Game)

void Game::Awake() {
    UNBUILT;
}
void Game::OnEnable() {
    UNBUILT;
}
void Game::OnDisable() {
    UNBUILT;
}
void Game::Update() {
    UNBUILT;
}
void Game::Initialize() {
    UNBUILT;
}
void Game::StartGame() {
    UNBUILT;
}
platform::Routine Game::cUpdate() {
    return UNBUILT;
}
void Game::CheckSceneLoad() {
    UNBUILT;
}
void Game::SetCurrentFloor(int nFloor) {
    UNBUILT;
}
void Game::CheckChangeFloorEvent() {
    UNBUILT;
}
void Game::AddPausableElement(IPausable& element) {
    UNBUILT;
}
void Game::Pause() {
    UNBUILT;
}
void Game::Resum() {
    UNBUILT;
}
void Game::OnVideoFinished(std::int64_t vidstarId) {
    UNBUILT;
}
void Game::OnRestingComplete(std::int64_t vidstarId) {
    UNBUILT;
}
void Game::OnCourseComplete(std::int64_t vidstarId) {
    UNBUILT;
}
void Game::OnCompleteSomething(std::int64_t vidstarId) {
    UNBUILT;
}
void Game::OnVideoStateChanged(std::int64_t vidstarId) {
    UNBUILT;
}
void Game::OnJobFinished(int p) {
    UNBUILT;
}
void Game::OnPartyFinished(int p) {
    UNBUILT;
}
Game::Character Game::GetPlayerFromId(std::int64_t vidstarID, bool forceOne) const {
    return UNBUILT;
}
Game::Character Game::GetPlayerInSceneWithId(std::int64_t vidstarID) const {
    return UNBUILT;
}
Game::Character Game::GetSelectedPlayerStateManager() const {
    return UNBUILT;
}
bool Game::IsInPlayers(std::int64_t vidstarID) const {
    return UNBUILT;
}
int Game::GetIndexOfPlayer(const PlayerStateManager* character) const {
    return UNBUILT;
}
bool Game::IsPlayerVisible(std::int64_t vidstarID) const {
    return UNBUILT;
}
void Game::FireVidstarChangedEvent() {
    UNBUILT;
}
platform::Routine Game::SpawnPlayer(DAO::Vidstar* vidstar, std::string behaviour, int dresscode_style,
                                    int dresscode_color, OnPlayerSpawned callback) {
    return UNBUILT;
}
platform::Routine Game::SpawnUserPlayer(OnPlayerSpawned callback) {
    return UNBUILT;
}
platform::Routine Game::SpawnOtherVidstar(DAO::Vidstar* vidstar, std::string behaviour,
                                          OnPlayerSpawned callback) {
    return UNBUILT;
}
platform::Routine Game::SpawnOtherVidstar(DAO::Vidstar* vidstar, platform::Ref<PlayerSpawn> spawn,
                                          int dresscode_style, int dresscode_color,
                                          OnPlayerSpawned callback) {
    return UNBUILT;
}
platform::Routine Game::SpawnMom(std::string behaviour, OnPlayerSpawned callback) {
    return UNBUILT;
}
platform::Routine Game::SpawnTechnician(OnPlayerSpawned callback) {
    return UNBUILT;
}
platform::Routine Game::cLoadNeededPlayers() {
    return UNBUILT;
}
void Game::ReleaseLoadedPlayers() {
    UNBUILT;
}
platform::Routine Game::VidstarApplyDisfraz(Character character, int dresscode) {
    return UNBUILT;
}
void Game::AddToUseQueue(int groupNum, Character pmanager) {
    UNBUILT;
}
Game::Character Game::NextUser(int groupNum) {
    return UNBUILT;
}
bool Game::IsNextUser(int groupNum, Character pmanager) {
    return UNBUILT;
}
void Game::RemoveFromQueue(int groupNum, Character pmanager) {
    UNBUILT;
}
Game::Character Game::PlayerIsWillBeUsing(TObject* object, PlayerStateManager* exclude) const {
    return UNBUILT;
}
Game::Character Game::PlayerIsWillBeUsingObjectOrOtherFromSameGroup(TObject* object,
                                                                    PlayerStateManager* exclude) const {
    return UNBUILT;
}
bool Game::MainPlayersAnyIsWillBeUsing(TObject* object, PlayerStateManager* exclude) const {
    return UNBUILT;
}
bool Game::IsActionOccupied(EPlayerActions action, TObject& object) const {
    return UNBUILT;
}
platform::Ref<TObject> Game::GetCloser(PlayerStateManager& character, std::string_view type,
                                       const GetCloser_ExtraQuery& extraQuery) const {
    return UNBUILT;
}
bool Game::IsPCGroupComplete(int g) const {
    return UNBUILT;
}
bool Game::IsAnyConsoleBeingUsedInGroup(int g) const {
    return UNBUILT;
}
bool Game::IsComputerFree(TComputer& computer, PlayerStateManager* exclude) const {
    return UNBUILT;
}
bool Game::IsComputerRenderingOrUploading(TComputer& computer) const {
    return UNBUILT;
}
platform::Ref<TComputer> Game::GetRealFreeComputer(PlayerStateManager* exclude) const {
    return UNBUILT;
}
platform::Ref<TComputer> Game::GetBestRealComputer() const {
    return UNBUILT;
}
void Game::CreateBestVideoTechnology(VideoMaker& video) {
    UNBUILT;
}
platform::Ref<TConsole> Game::GetRealFreeConsole(PlayerStateManager* exclude) const {
    return UNBUILT;
}
platform::Ref<TGenericConsole> Game::GetUsedConsoleInGroup(PlayerStateManager* exclude,
                                                           TGenericConsole& objectExclude) const {
    return UNBUILT;
}
platform::Ref<TGenericInstrument> Game::GetUsedInstrumentInGroup(PlayerStateManager* exclude,
                                                                 TGenericInstrument& objectExclude) const {
    return UNBUILT;
}
void Game::SetConsoleOntheTable(TGenericConsole& console) {
    UNBUILT;
}
void Game::CreateGhostPCBasic(int zone) {
    UNBUILT;
}
void Game::EnablePositionObjectChooser(std::any data, OnPositionChose callback) {
    UNBUILT;
}
void Game::RemoveGhosts(int zone) {
    UNBUILT;
}
void Game::RemoveGhosts() {
    UNBUILT;
}
void Game::EnablePcAt(int zone) {
    UNBUILT;
}
void Game::OnPlayerExitDoor(VidstarController& vidstar) {
    UNBUILT;
}
void Game::CleanSceneBeforeLeavingHouse(VidstarController& vidstar) {
    UNBUILT;
}
void Game::ChangeHouse(int forceHouseNumber) {
    UNBUILT;
}
void Game::AutoSave() {
    UNBUILT;
}
void Game::ForceAutoSave() {
    UNBUILT;
}
void Game::InitParty(DAO::Event& event) {
    UNBUILT;
}
void Game::DismissFriendsParty() {
    UNBUILT;
}
void Game::OnPartyOutsideFinished() {
    UNBUILT;
}
void Game::quickDissmiss() {
    UNBUILT;
}
void Game::sQuickDissmiss() {
    UNBUILT;
}
void Game::SetUpIntruderAsync() {
    UNBUILT;
}
void Game::AppearMomClean() {
    UNBUILT;
}
void Game::AppearCompanion() {
    UNBUILT;
}
void Game::AppearLover(std::int64_t id) {
    UNBUILT;
}
std::shared_ptr<AvatarData> Game::GetOldAvatar(const AvatarData& avatar) const {
    return UNBUILT;
}
std::shared_ptr<AvatarData> Game::GetNewAvatarFromDresscodes(const AvatarData& avatar, int dresscode_style,
                                                             int dresscode_color) const {
    return UNBUILT;
}
std::shared_ptr<AvatarData> Game::GetNewAvatarFromDresscodeOld(const AvatarData& avatar,
                                                               int dresscode) const {
    return UNBUILT;
}
std::array<const DAO::Cloth_item*, 10> Game::GetNewAvatarFromStyleSeason(
    AvatarData& avatar, ModaStyle style, ModaSeason season, const std::vector<std::string>& colors) const {
    return UNBUILT;
}
DAO::Link<const DAO::Cloth_item> Game::SetRandomPiece(AvatarData& avatar, ClothType type,
                                                      const Clothes& candidates, bool allowsEmpty) const {
    return UNBUILT;
}
DAO::Link<const DAO::Cloth_item> Game::SetRandomPiece(AvatarData& avatar, const Clothes& candidates,
                                                      bool allowsEmpty) const {
    return UNBUILT;
}
platform::Routine Game::cDismissFriendsParty() {
    return UNBUILT;
}
platform::Routine Game::cSetUpIntruder() {
    return UNBUILT;
}
platform::Routine Game::cSetupIntruderMom() {
    return UNBUILT;
}
void Game::SetupIntruderArrow() {
    UNBUILT;
}
platform::Routine Game::cAppearCompanion() {
    return UNBUILT;
}
platform::Routine Game::cAppearLover(std::int64_t id) {
    return UNBUILT;
}

platform::Ref<Game> Game::instance;
std::shared_ptr<Engine> Game::currentEngine;
std::unique_ptr<VidstarController> Game::createdVidstar;
std::string Game::newChannelName;
std::int64_t Game::slotToSave = 0;
std::int64_t Game::slotToLoad = -1;
platform::Event<> Game::eventLoadingCompleted, Game::eventVidstarSelected, Game::eventSceneChangeFloor,
    Game::eventUIShouldInit;
