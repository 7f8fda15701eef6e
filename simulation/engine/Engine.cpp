#include "simulation/engine/Engine.h"

#include "platform/core/Unbuilt.h"
#include "simulation/channel/ChannelType.h"

platform::Ref<Engine> Engine::Get() {
    return UNBUILT;
}
void Engine::load(std::int64_t id_savegame) {
    UNBUILT;
}
void Engine::InitEngine() {
    UNBUILT;
}
void Engine::RepairPreviousDatabaseState() {
    UNBUILT;
}
void Engine::LoadVideos() {
    UNBUILT;
}
void Engine::CreateAudiocore() {
    UNBUILT;
}
platform::Routine Engine::createNewGame(ChannelType type) {
    return UNBUILT;
}
platform::Routine Engine::setVidstarsChannel(std::vector<DAO::Vidstar*> vidstars, ChannelType type,
                                             bool random) {
    return UNBUILT;
}
void Engine::GiveInitialStuff() {
    UNBUILT;
}
void Engine::insertPrePurchasedCloth(ClothType type, int sex) {
    UNBUILT;
}
void Engine::Update() {
    UNBUILT;
}
void Engine::UpdateTimeValues() {
    UNBUILT;
}
void Engine::RealTimeUpdate() {
    UNBUILT;
}
void Engine::HourlyUpdate() {
    UNBUILT;
}
void Engine::DailyUpdate(int day) {
    UNBUILT;
}
void Engine::WeeklyUpdate(int week) {
    UNBUILT;
}
void Engine::MonthlyUpdate(int month) {
    UNBUILT;
}
void Engine::moraleExposure() {
    UNBUILT;
}
void Engine::pause() {
    UNBUILT;
}
void Engine::resume() {
    UNBUILT;
}
void Engine::SetSpeedFactor(float newVal) {
    UNBUILT;
}
void Engine::CheckShowGameOver() {
    UNBUILT;
}
bool Engine::is_animation_pausable_screen(const UIGenericScreen* screen) {
    return UNBUILT;
}
float Engine::getGlobalStatus() {
    return UNBUILT;
}
void Engine::save(std::function<void()> completeCallback) {
    UNBUILT;
}
void Engine::saveTime() {
    UNBUILT;
}
void Engine::SaveVideos() {
    UNBUILT;
}
void Engine::SelectVidstarAt(int pos) {
    UNBUILT;
}
void Engine::SelectVidstar(std::int64_t idVidstar) {
    UNBUILT;
}
platform::Ref<VidstarController> Engine::GetSelectedVidstar() const {
    return UNBUILT;
}
int Engine::SelectNextVidstar() const {
    return UNBUILT;
}
bool Engine::IsSelectedVidstarInteractable() const {
    return UNBUILT;
}
bool Engine::SpendMoney(float price) {
    return UNBUILT;
}
void Engine::SpendWithoutCheck(float price) {
    UNBUILT;
}
void Engine::AddMoney(float amount) {
    UNBUILT;
}
void Engine::AddPersonalityPoint(std::int64_t points) {
    UNBUILT;
}
bool Engine::SpendPersonalityPoint(std::int64_t points) {
    return UNBUILT;
}
void Engine::Party(float inc, float price) {
    UNBUILT;
}
void Engine::PayConcertCreation(float amount) {
    UNBUILT;
}
void Engine::purchaseConsole(int platf, int group) {
    UNBUILT;
}
void Engine::purchaseGame(DAO::Gaming_game& game) {
    UNBUILT;
}
void Engine::purchaseSong(DAO::Music_song& song) {
    UNBUILT;
}
void Engine::purchaseInstrument(const DAO::Instrument_data& instrument) {
    UNBUILT;
}
void Engine::purchaseUtensilio(const DAO::Cocina_utensilio_data& utensilio, float price) {
    UNBUILT;
}
void Engine::purchaseLicenseUpgrade(const DAO::Royalty_data& royalty) {
    UNBUILT;
}
void Engine::purchaseIngredient(const DAO::Cocina_ingrediente_data& ingredient, int amount, float price) {
    UNBUILT;
}
bool Engine::PurchaseModaWorkshop(const DAO::Moda_shop_data& item, bool applyTalentDiscount) {
    return UNBUILT;
}
bool Engine::PurchaseModaConsumable(const DAO::Moda_shop_data& item, bool applyTalentDiscount) {
    return UNBUILT;
}
bool Engine::PurchaseCourse(const DAO::Course& course) {
    return UNBUILT;
}
void Engine::PurchaseFood(int type, int n) {
    UNBUILT;
}
bool Engine::PurchaseCloth(const DAO::Cloth_item& item) {
    return UNBUILT;
}
bool Engine::PurchaseHair(const DAO::Cloth_item& item, const DAO::Cloth_color* color) {
    return UNBUILT;
}
bool Engine::PurchaseDecoration(const DAO::Decoration_item& item, bool instant_delivery) {
    return UNBUILT;
}
bool Engine::PurchaseBasicPC(int group, float price) {
    return UNBUILT;
}
void Engine::PurchaseTech(const DAO::Technology_item& item, int pcgroup) {
    UNBUILT;
}
DAO::Link<const DAO::Cloth_item> Engine::PurchaseRandomCloth() {
    return UNBUILT;
}
DAO::Link<const DAO::Decoration_item> Engine::PurchaseRandomDecoration() {
    return UNBUILT;
}
void Engine::PurchaseRandomItem() {
    UNBUILT;
}
void Engine::CompanyGamePresent(DAO::Gaming_game& game) {
    UNBUILT;
}
void Engine::CompanySongPresent(DAO::Music_song& song) {
    UNBUILT;
}
void Engine::CompanyRecetaPresent(DAO::Cocina_receta& receta) {
    UNBUILT;
}
void Engine::CompanyModaPresent(DAO::Moda_set& conjunto) {
    UNBUILT;
}
void Engine::CompleteConsole() {
    UNBUILT;
}
void Engine::CompleteGame() {
    UNBUILT;
}
void Engine::CompleteSong() {
    UNBUILT;
}
void Engine::CompleteReceta() {
    UNBUILT;
}
void Engine::CompleteInstrument() {
    UNBUILT;
}
void Engine::CompleteUtensilio() {
    UNBUILT;
}
void Engine::CompleteModaSet() {
    UNBUILT;
}
void Engine::CompleteModatool() {
    UNBUILT;
}
void Engine::CompleteDeco(std::int64_t deco_id, platform::Ref<platform::SceneObject> goItem) {
    UNBUILT;
}
void Engine::CompleteTech(int pc_group, platform::Ref<platform::SceneObject> goItem) {
    UNBUILT;
}
void Engine::EatFood(const DAO::Food_data* food, PlayerStateManager* player, bool endless, float reward) {
    UNBUILT;
}
int Engine::checkStorage(int type) {
    return UNBUILT;
}
void Engine::AddStatsTech(const DAO::Technology_item& item, int add) {
    UNBUILT;
}
void Engine::CheckLogroSeasons() {
    UNBUILT;
}
void Engine::CheckLogroSeason(int season, int achievement) {
    UNBUILT;
}
void Engine::CheckLogroHalloween() {
    UNBUILT;
}
void Engine::CheckLogroChristmas() {
    UNBUILT;
}
void Engine::CheckLogroEaster() {
    UNBUILT;
}
void Engine::CheckLogroLunar() {
    UNBUILT;
}
void Engine::CheckLogroSummer() {
    UNBUILT;
}
void Engine::CheckLogroAutumn() {
    UNBUILT;
}
void Engine::CheckLogroSpring() {
    UNBUILT;
}
void Engine::checkLogroFullInstrumentos() {
    UNBUILT;
}
void Engine::checkLogroFullUtensilios() {
    UNBUILT;
}
void Engine::checkLogroFullRopa() {
    UNBUILT;
}
void Engine::checkLogroFullDeco() {
    UNBUILT;
}
Engine::Video Engine::GetCurrentWorkingVideo(std::int64_t vidstarId) const {
    return UNBUILT;
}
Engine::Video Engine::GetMyVidstarWorkingVideo() const {
    return UNBUILT;
}
Engine::Video Engine::GetVidstarCollaborationWorkingVideo(std::int64_t vidstarId) const {
    return UNBUILT;
}
Engine::Video Engine::GetVideoInProgressByID(std::int64_t videoId) const {
    return UNBUILT;
}
Engine::Video Engine::GetVideoInProgressByVidstar(std::int64_t vidstarId) const {
    return UNBUILT;
}
Engine::Video Engine::GetVideoInProgressByVidstarStory(std::int64_t vidstarId, const Story* story) const {
    return UNBUILT;
}
void Engine::CancelCurrentWorkingVideo(std::int64_t vidstarId) {
    UNBUILT;
}
void Engine::RemoveAllVideosInProgress(std::int64_t vidstarId) {
    UNBUILT;
}
bool Engine::IsManualVideoInProgress() const {
    return UNBUILT;
}
bool Engine::IsPlayerVideoInProgress() const {
    return UNBUILT;
}
bool Engine::IsPlayerVideoPostProducing() const {
    return UNBUILT;
}
bool Engine::IsVideoInProgressWithInstrument(std::int64_t instrument) const {
    return UNBUILT;
}
bool Engine::IsVideoUsingInstrument(const VideoMaker* video, std::int64_t instrument) {
    return UNBUILT;
}
void Engine::StartPlayingInstrument(platform::Ref<PlayerStateManager> character,
                                    platform::Ref<TGenericInstrument> instrument) {
    UNBUILT;
}
ChannelType Engine::GetChannelType() {
    return UNBUILT;
}
void Engine::TrackGameState(const std::string& main_category, const std::string& main_label) {
    UNBUILT;
}
void Engine::OnVideoComplete(std::int64_t vidstarId) {
    UNBUILT;
}
void Engine::OnRestingComplete(std::int64_t vidstarId) {
    UNBUILT;
}
void Engine::OnCourseComplete(std::int64_t vidstarId) {
    UNBUILT;
}
void Engine::OnFriendChatComplete(std::int64_t vidstarId) {
    UNBUILT;
}
void Engine::OnVideoStateChanged(std::int64_t vidstarId) {
    UNBUILT;
}
void Engine::OnJobFinished(int character) {
    UNBUILT;
}
void Engine::TriggerEventSocialNetworkPost(std::int64_t mediaId) {
    UNBUILT;
}
void Engine::Fire_OnCreateMusicFinished() {
    UNBUILT;
}
platform::Routine Engine::HourlyUpdateAsync() {
    return UNBUILT;
}
platform::Routine Engine::DailyUpdateAsync(int day) {
    return UNBUILT;
}
platform::Routine Engine::WeeklyUpdateAsync(int week) {
    return UNBUILT;
}
platform::Routine Engine::MonthlyUpdateAsync(int month) {
    return UNBUILT;
}
platform::Routine Engine::UpdateOtherChannels() {
    return UNBUILT;
}
platform::Routine Engine::SaveAsync(std::function<void()> completeCallback) {
    return UNBUILT;
}

std::int64_t Engine::savegame = 0;
ChannelType Engine::InitialChannelType = ChannelType::Undefined;

platform::Event<std::int64_t> Engine::eventVideoCompleted, Engine::eventRestingCompleted,
    Engine::eventCourseCompleted, Engine::eventOnFriendComplete, Engine::eventVideoStateChanged,
    Engine::eventSocialNetworkPost;
platform::Event<int> Engine::eventJobFinished;
platform::Event<> Engine::eventGamePaused, Engine::eventGameResumed, Engine::OnCreateMusicFinished,
    Engine::OnHourUpdated, Engine::OnDayUpdated, Engine::OnWeekUpdated, Engine::OnMonthUpdated;

float Engine::seconds_per_day_default = 60;
float Engine::seconds_per_day_cine_actes = 200;
float Engine::seconds_per_day_waiting_for_pc = 5;
float Engine::seconds_per_day_outside_house = 20;
float Engine::seconds_per_day_party_convention = 300;
float Engine::seconds_per_day_party_disco = 400;
float Engine::seconds_per_day_concert_mine = 100000000;
float Engine::seconds_per_day_concert_public = 400;
float Engine::seconds_per_day_restaurante = 100000000;
float Engine::seconds_per_day_resting = 20;
float Engine::seconds_per_day_studying_house = 30;
float Engine::seconds_per_day_default_house3 = 80;
float Engine::seconds_per_day_default_house4 = 100;
float Engine::seconds_per_day_default_house5 = 120;
float Engine::seconds_per_day_default_house6 = 120;
