#include "simulation/video/makers/VideoMakerCocina.h"

#include "platform/core/Unbuilt.h"

VideoMakerCocina::VideoMakerCocina(VideoType type, std::int64_t idChannel, std::int64_t idVidstar,
                                   DAO::Cocina_receta* receta, const DAO::Cocina_utensilio_data* utensilio1,
                                   const DAO::Cocina_utensilio_data* utensilio2) {
    UNBUILT;
}
VideoMakerCocina::VideoMakerCocina(VideoType type, std::int64_t idChannel, std::int64_t idVidstar,
                                   DAO::Cocina_desafio_data* restaurantData) {
    UNBUILT;
}
int VideoMakerCocina::getVideoComboAdequation(VideoType type, std::int64_t recipeId) {
    return UNBUILT;
}
std::vector<const DAO::Cocina_utensilio_skill*> VideoMakerCocina::getUtensilioSkillsFromVideo() const {
    return UNBUILT;
}
float VideoMakerCocina::getUtensilioSkillIncrementFromVideo(
    const DAO::Cocina_utensilio_skill& utensilioSkill) {
    return UNBUILT;
}
void VideoMakerCocina::LoadSpecific() {
    UNBUILT;
}
void VideoMakerCocina::generateBadInterestComment() {
    UNBUILT;
}
void VideoMakerCocina::generateGoodInterestComment() {
    UNBUILT;
}
void VideoMakerCocina::generateTrendingComments() {
    UNBUILT;
}
void VideoMakerCocina::generateSpecificComments() {
    UNBUILT;
}
float VideoMakerCocina::loadSpecificTrending(float current_date) {
    return UNBUILT;
}
float VideoMakerCocina::GetModifyPercentTalent() {
    return UNBUILT;
}
void VideoMakerCocina::RetroAlimentarTrending() {
    UNBUILT;
}
float VideoMakerCocina::CalculeTalentSubsModifier() {
    return UNBUILT;
}
float VideoMakerCocina::CalculeChannelSubsModifier() {
    return UNBUILT;
}
float VideoMakerCocina::getInterestSpecific() {
    return UNBUILT;
}
VideoMaker::Sprite VideoMakerCocina::getItemIconSpecific() {
    return UNBUILT;
}
void VideoMakerCocina::setVideoCompanyRewards() {
    UNBUILT;
}
void VideoMakerCocina::loadTarget() {
    UNBUILT;
}
void VideoMakerCocina::loadBaseTrending(float current_time) {
    UNBUILT;
}
