#include "simulation/video/makers/VideoMaker.h"

#include "platform/core/Unbuilt.h"
#include "simulation/market/JumpingSharkGrafData.h"
#include "simulation/video/cards/AutomaticVideoCreator.h"
#include "simulation/video/makers/VideoComments.h"

using enum VideoType;
const std::vector<VideoType> VideoMaker::GamingVideoTypes{Gameplay, FirstImpressions, Review,
                                                          Tutorial, Proeza,           Game_Unboxing};
const std::vector<VideoType> VideoMaker::MusicVideoTypes{Cover, VideoClip, Concert};
const std::vector<VideoType> VideoMaker::CocinaVideoTypes{ConsejoCulinario, Receta,          Kyaraben,
                                                          SpeedCook,        MenuDegustacion, Restaurant};
const std::vector<VideoType> VideoMaker::ModaVideoTypes{
    Outfit, TotalColorLook, Haul, DoItYourself, BrandInfluencer, ModaShow, TalkAboutModa};
platform::Event<VideoMaker&> VideoMaker::VideoStart, VideoMaker::VideoNextStep;

VideoMaker::VideoMaker() {
    UNBUILT;
}
VideoMaker::VideoMaker(VideoType type, std::int64_t idChannel, std::int64_t idVidstar) {
    UNBUILT;
}
VideoMaker::~VideoMaker() = default;
void VideoMaker::CreateVideo(float like_external, std::int64_t id_group_pc, int cam_res, int mic_fil,
                             int mic_rec, int croma) {
    UNBUILT;
}
void VideoMaker::Save() {
    UNBUILT;
}
void VideoMaker::Load(DAO::Video* row, float current_date) {
    UNBUILT;
}
void VideoMaker::NextStep() {
    UNBUILT;
}
void VideoMaker::FireEvent_VideoNextStep() {
    UNBUILT;
}
void VideoMaker::SetAsCanceled() {
    UNBUILT;
}
bool VideoMaker::CanCreateNewVideo(EState state) {
    return UNBUILT;
}
bool VideoMaker::IsVideoPostProducing(EState state) {
    return UNBUILT;
}
bool VideoMaker::IsVideoPublished(const VideoMaker* video) {
    return UNBUILT;
}
platform::Ref<PlayerStateManager> VideoMaker::PlayerManager() {
    return UNBUILT;
}
bool VideoMaker::IsWithFriend() const {
    return UNBUILT;
}
void VideoMaker::addClip(std::shared_ptr<ClipData> clip) {
    UNBUILT;
}
void VideoMaker::ResetClips() {
    UNBUILT;
}
int VideoMaker::getVidstarChannelLevel() const {
    return UNBUILT;
}
int VideoMaker::getAnyVidstarChannelLevel(const DAO::Vidstar& row) {
    return UNBUILT;
}
int VideoMaker::GetMaxClips() const {
    return UNBUILT;
}
int VideoMaker::GetMaxClipsMyChannel() {
    return UNBUILT;
}
float VideoMaker::getMaxEnergyPoints(float level) {
    return UNBUILT;
}
std::int64_t VideoMaker::getEnergyPoints(float level, float percent) {
    return UNBUILT;
}
std::int64_t VideoMaker::GetCurrentEnergyVidstar(const VidstarController& controller) {
    return UNBUILT;
}
int VideoMaker::GetResolutionCost(int level) {
    return UNBUILT;
}
int VideoMaker::GetResolutionBonus(int level) const {
    return UNBUILT;
}
int VideoMaker::GetMicFilterBonus(int level) const {
    return UNBUILT;
}
int VideoMaker::GetMicDirectionBonus(int level) const {
    return UNBUILT;
}
int VideoMaker::GetCromaScriptBonus(int level) const {
    return UNBUILT;
}
int VideoMaker::GetCromaActingBonus(int level) const {
    return UNBUILT;
}
void VideoMaker::calculateEditionScore(const std::vector<std::shared_ptr<ClipData>>& clips,
                                       const Effects& effects) {
    UNBUILT;
}
void VideoMaker::setEditionScore(const std::vector<platform::Ref<ClipMaker>>& clips, const Effects& effects) {
    UNBUILT;
}
void VideoMaker::AddCardPoints(std::int64_t skill, std::int64_t points) {
    UNBUILT;
}
std::int64_t VideoMaker::getMaxPoints() const {
    return UNBUILT;
}
std::int64_t VideoMaker::getMaxPointsAttribute(std::int64_t max_points, VideoAttribute attribute) const {
    return UNBUILT;
}
float VideoMaker::getPercentualScore() const {
    return UNBUILT;
}
float VideoMaker::PercentualScore() {
    return UNBUILT;
}
float VideoMaker::getAbsoluteScore(const DAO::Video& row) {
    return UNBUILT;
}
float VideoMaker::getAbsoluteScore(float script, float acting, float video, float audio, float edition,
                                   const VidstarController& controller) {
    return UNBUILT;
}
float VideoMaker::getSkillIncrement(float points, float attribute, float interest, float adjust) const {
    return UNBUILT;
}
float VideoMaker::getSkillIncrementFactor(float attribute) {
    return UNBUILT;
}
float VideoMaker::getSkillIncrementScripting() const {
    return UNBUILT;
}
float VideoMaker::getSkillIncrementActing() const {
    return UNBUILT;
}
float VideoMaker::getSkillIncrementEditing() const {
    return UNBUILT;
}
float VideoMaker::getSkillIncrementSound() const {
    return UNBUILT;
}
float VideoMaker::getSkillIncrementEffects() const {
    return UNBUILT;
}
void VideoMaker::readyToPublish() {
    UNBUILT;
}
int VideoMaker::getVideoTreding() {
    return UNBUILT;
}
float VideoMaker::getInterest() {
    return UNBUILT;
}
float VideoMaker::getFriendInterest() {
    return UNBUILT;
}
void VideoMaker::startPublish(float current_time) {
    UNBUILT;
}
void VideoMaker::finishPublish(float current_time) {
    UNBUILT;
}
void VideoMaker::UpdateCurrentState(float current_time, float delta_time) {
    UNBUILT;
}
void VideoMaker::UpdateRenderingState(float current_time, float delta_time) {
    UNBUILT;
}
void VideoMaker::UpdateUploadingState(float current_time, float delta_time) {
    UNBUILT;
}
void VideoMaker::UpdatePublishedState(float current_time, float delta_time) {
    UNBUILT;
}
void VideoMaker::UpdateEndedState(float current_time) {
    UNBUILT;
}
void VideoMaker::RewardAndEndUploading() {
    UNBUILT;
}
float VideoMaker::CalculateVideoMoney() {
    return UNBUILT;
}
int VideoMaker::calcStrikeProbability(std::int64_t copyright) {
    return UNBUILT;
}
void VideoMaker::loadAudience() {
    UNBUILT;
}
float VideoMaker::getNewSubscribersPerViewsFactor() const {
    return UNBUILT;
}
void VideoMaker::setPromoPercent(int promotype, float price) {
    UNBUILT;
}
void VideoMaker::UpdateHealthPC() {
    UNBUILT;
}
float VideoMaker::getRenderProgress(float current_time) const {
    return UNBUILT;
}
float VideoMaker::getUploadingProgress(float current_time) const {
    return UNBUILT;
}
std::string VideoMaker::GetVideoTypeName(VideoType type) {
    return UNBUILT;
}
VideoMaker::Sprite VideoMaker::GetVideoTypeIcon(VideoType type) {
    return UNBUILT;
}
DAO::Link<const DAO::Video_type> VideoMaker::GetVideoTypeDAO(VideoType type) {
    return UNBUILT;
}
VideoMaker::Videos VideoMaker::GetVideosDone(std::int64_t id_channel, int maxResults) {
    return UNBUILT;
}
VideoMaker::Videos VideoMaker::GetVideosDoneSinceDate(std::int64_t id_channel, float minDate) {
    return UNBUILT;
}
VideoMaker::Videos VideoMaker::GetVideosDoneFromCollaborators(std::int64_t id_channel,
                                                              std::int64_t id_vidstar) {
    return UNBUILT;
}
void VideoMaker::DeleteVideoFromDatabase(std::int64_t id) {
    UNBUILT;
}
void VideoMaker::CheckEngineStuff_EndVideo() {
    UNBUILT;
}
void VideoMaker::loadTrending(float current_date) {
    UNBUILT;
}
