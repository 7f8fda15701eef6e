#include "simulation/video/makers/VideoMakerModa.h"

#include "platform/core/Unbuilt.h"

VideoMakerModa::VideoMakerModa(VideoType type, std::int64_t idChannel, std::int64_t idVidstar,
                               DAO::Moda_set* modaSet, const DAO::Moda_shop_data* atrezzo) {
    UNBUILT;
}
VideoMakerModa::VideoMakerModa(VideoType type, std::int64_t idChannel, std::int64_t idVidstar) {
    UNBUILT;
}
float VideoMakerModa::GetTrendingModifierByTalent() {
    return UNBUILT;
}
void VideoMakerModa::GenerateVideoModaGeneralComments(const std::string& videoTypeName, int videoCombo,
                                                      bool videoTypeRepeated, bool attrezoRepeated) {
    UNBUILT;
}
void VideoMakerModa::LoadSpecific() {
    UNBUILT;
}
void VideoMakerModa::generateBadInterestComment() {
    UNBUILT;
}
void VideoMakerModa::generateGoodInterestComment() {
    UNBUILT;
}
void VideoMakerModa::generateSpecificComments() {
    UNBUILT;
}
float VideoMakerModa::loadSpecificTrending(float current_date) {
    return UNBUILT;
}
void VideoMakerModa::RetroAlimentarTrending() {
    UNBUILT;
}
float VideoMakerModa::CalculeTalentSubsModifier() {
    return UNBUILT;
}
float VideoMakerModa::CalculeChannelSubsModifier() {
    return UNBUILT;
}
float VideoMakerModa::CalculeTalentLikeModifier() {
    return UNBUILT;
}
float VideoMakerModa::getInterestSpecific() {
    return UNBUILT;
}
VideoMaker::Sprite VideoMakerModa::getItemIconSpecific() {
    return UNBUILT;
}
void VideoMakerModa::loadTarget() {
    UNBUILT;
}
void VideoMakerModa::loadBaseTrending(float current_time) {
    UNBUILT;
}
