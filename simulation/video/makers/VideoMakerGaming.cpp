#include "simulation/video/makers/VideoMakerGaming.h"

#include "platform/core/Unbuilt.h"

VideoMakerGaming::VideoMakerGaming(VideoType type, std::int64_t idChannel, std::int64_t idVidstar,
                                   DAO::Gaming_game* game) {
    UNBUILT;
}
int VideoMakerGaming::getVideoComboAdequation(VideoType type, std::int64_t gameId) {
    return UNBUILT;
}
void VideoMakerGaming::SaveSpecific() {
    UNBUILT;
}
void VideoMakerGaming::LoadSpecific() {
    UNBUILT;
}
void VideoMakerGaming::generateBadInterestComment() {
    UNBUILT;
}
void VideoMakerGaming::generateGoodInterestComment() {
    UNBUILT;
}
void VideoMakerGaming::generateTooMuchVideosComment() {
    UNBUILT;
}
void VideoMakerGaming::generateTrendingComments() {
    UNBUILT;
}
float VideoMakerGaming::loadSpecificTrending(float current_date) {
    return UNBUILT;
}
float VideoMakerGaming::GetModifyPercentTalent() {
    return UNBUILT;
}
void VideoMakerGaming::RetroAlimentarTrending() {
    UNBUILT;
}
float VideoMakerGaming::CalculeTalentSubsModifier() {
    return UNBUILT;
}
float VideoMakerGaming::CalculeChannelSubsModifier() {
    return UNBUILT;
}
float VideoMakerGaming::CalculeTalentLikeModifier() {
    return UNBUILT;
}
float VideoMakerGaming::getInterestSpecific() {
    return UNBUILT;
}
VideoMaker::Sprite VideoMakerGaming::getItemIconSpecific() {
    return UNBUILT;
}
int VideoMakerGaming::getChannelSpecificFilter() {
    return UNBUILT;
}
void VideoMakerGaming::setVideoCompanyRewards() {
    UNBUILT;
}
void VideoMakerGaming::loadTarget() {
    UNBUILT;
}
void VideoMakerGaming::loadBaseTrending(float current_time) {
    UNBUILT;
}
