#include "simulation/video/makers/VideoMakerMusic.h"

#include "platform/core/Unbuilt.h"

VideoMakerMusic::VideoMakerMusic(VideoType type, std::int64_t idChannel, std::int64_t idVidstar,
                                 DAO::Music_song* song, const DAO::Instrument_data* instrument, int genre) {
    UNBUILT;
}
int VideoMakerMusic::getVideoComboAdequation(VideoType type, std::int64_t songId) {
    return UNBUILT;
}
void VideoMakerMusic::checkLicenceEnded() {
    UNBUILT;
}
float VideoMakerMusic::applyFactorRepeatInstrumentOrGenre() {
    return UNBUILT;
}
float VideoMakerMusic::calculateInterestMusicLesson(int tacticNumber, float interestRec) {
    return UNBUILT;
}
float VideoMakerMusic::getSkillIncrementInstrument() {
    return UNBUILT;
}
void VideoMakerMusic::CheckSongViews() {
    UNBUILT;
}
void VideoMakerMusic::SaveSpecific() {
    UNBUILT;
}
void VideoMakerMusic::LoadSpecific() {
    UNBUILT;
}
void VideoMakerMusic::generateBadInterestComment() {
    UNBUILT;
}
void VideoMakerMusic::generateGoodInterestComment() {
    UNBUILT;
}
void VideoMakerMusic::generateTooMuchVideosComment() {
    UNBUILT;
}
void VideoMakerMusic::generateTrendingComments() {
    UNBUILT;
}
void VideoMakerMusic::generateSpecificComments() {
    UNBUILT;
}
float VideoMakerMusic::loadSpecificTrending(float current_date) {
    return UNBUILT;
}
float VideoMakerMusic::GetModifyPercentTalent() {
    return UNBUILT;
}
void VideoMakerMusic::RetroAlimentarTrending() {
    UNBUILT;
}
float VideoMakerMusic::CalculeTalentSubsModifier() {
    return UNBUILT;
}
float VideoMakerMusic::CalculeChannelSubsModifier() {
    return UNBUILT;
}
float VideoMakerMusic::CalculeTalentLikeModifier() {
    return UNBUILT;
}
float VideoMakerMusic::getInterestSpecific() {
    return UNBUILT;
}
VideoMaker::Sprite VideoMakerMusic::getItemIconSpecific() {
    return UNBUILT;
}
int VideoMakerMusic::getChannelSpecificFilter() {
    return UNBUILT;
}
void VideoMakerMusic::setVideoCompanyRewards() {
    UNBUILT;
}
void VideoMakerMusic::finishPublish(float current_time) {
    UNBUILT;
}
void VideoMakerMusic::loadTarget() {
    UNBUILT;
}
void VideoMakerMusic::loadBaseTrending(float current_time) {
    UNBUILT;
}
