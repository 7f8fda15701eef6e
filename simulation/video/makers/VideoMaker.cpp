#include "simulation/video/makers/VideoMaker.h"

#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Video.h"
#include "platform/core/Log.h"
#include "platform/core/Unbuilt.h"
#include "services/startup/Loader.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/market/JumpingSharkGrafData.h"
#include "simulation/video/cards/AutomaticVideoCreator.h"
#include "simulation/video/makers/VideoComments.h"
#include "simulation/vidstar/VidstarDAO.h"

using enum VideoType;
const std::vector<VideoType> VideoMaker::GamingVideoTypes{Gameplay, FirstImpressions, Review,
                                                          Tutorial, Proeza,           Game_Unboxing};
const std::vector<VideoType> VideoMaker::MusicVideoTypes{Cover, VideoClip, Concert};
const std::vector<VideoType> VideoMaker::CocinaVideoTypes{ConsejoCulinario, Receta,          Kyaraben,
                                                          SpeedCook,        MenuDegustacion, Restaurant};
const std::vector<VideoType> VideoMaker::ModaVideoTypes{
    Outfit, TotalColorLook, Haul, DoItYourself, BrandInfluencer, ModaShow, TalkAboutModa};
platform::Event<VideoMaker&> VideoMaker::VideoStart, VideoMaker::VideoNextStep;

VideoMaker::VideoMaker() : data(DAO::DAOExcel::Video->New()) {
    data->Scene = int(Loader::ActualScene);
}
VideoMaker::VideoMaker(VideoType type, std::int64_t idChannel, std::int64_t idVidstar) : VideoMaker() {
    platform::LogInfo("cambiando status:", platform::NameOf(status));
    videoType = type;
    vTypeDAO = GetVideoTypeDAO(type);
    channel = ChannelDAO::getChannel(idChannel);
    channelType = ChannelType(int(channel->Type));
    vidstar = VidstarDAO::GetVidstar(idVidstar);
    data->Id_channel = idChannel;
    data->Video_type = int(type);
    data->Channel_type = int(channelType);
    data->Id_vidstar = idVidstar;
    videoComments = std::make_unique<VideoComments>(data);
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
void VideoMaker::loadTrending(float current_date) {
    UNBUILT;
}
