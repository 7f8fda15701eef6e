#include "simulation/vidstar/VidstarController.h"

#include "platform/core/Unbuilt.h"

void VidstarController::Init(DAO::Vidstar* row) {
    UNBUILT;
}
void VidstarController::Init(const std::string& newName, std::shared_ptr<AvatarData> look, int perk) {
    UNBUILT;
}
void VidstarController::Init() {
    UNBUILT;
}
void VidstarController::Save() {
    UNBUILT;
}
void VidstarController::SetMaxStats() {
    UNBUILT;
}
void VidstarController::SetPlayerStateManager(platform::Ref<PlayerStateManager> character) {
    UNBUILT;
}
std::int64_t VidstarController::GetID() const {
    return UNBUILT;
}
const std::string& VidstarController::name() const {
    UNBUILT;
    static std::string none;
    return none;
}
void VidstarController::SetName(const std::string& value) {
    UNBUILT;
}
int VidstarController::voiceType() const {
    return UNBUILT;
}
void VidstarController::SetVoiceType(int value) {
    UNBUILT;
}
VidstarController::Perks VidstarController::perks() const {
    return UNBUILT;
}
void VidstarController::SetPerks(Perks value) {
    UNBUILT;
}
float VidstarController::scripting() const {
    return UNBUILT;
}
void VidstarController::SetScripting(float value) {
    UNBUILT;
}
float VidstarController::acting() const {
    return UNBUILT;
}
void VidstarController::SetActing(float value) {
    UNBUILT;
}
float VidstarController::sound() const {
    return UNBUILT;
}
void VidstarController::SetSound(float value) {
    UNBUILT;
}
float VidstarController::editing() const {
    return UNBUILT;
}
void VidstarController::SetEditing(float value) {
    UNBUILT;
}
float VidstarController::effects() const {
    return UNBUILT;
}
void VidstarController::SetEffects(float value) {
    UNBUILT;
}
float VidstarController::energy() const {
    return UNBUILT;
}
void VidstarController::SetEnergy(float value) {
    UNBUILT;
}
float VidstarController::hunger() const {
    return UNBUILT;
}
void VidstarController::SetHunger(float value) {
    UNBUILT;
}
float VidstarController::motivation() const {
    return UNBUILT;
}
void VidstarController::SetMotivation(float value) {
    UNBUILT;
}
float VidstarController::social_life() const {
    return UNBUILT;
}
void VidstarController::SetSocialLife(float value) {
    UNBUILT;
}
void VidstarController::setAction(VidstarAction value) {
    UNBUILT;
}
float VidstarController::GetEnergySpeed(VidstarAction action) const {
    return UNBUILT;
}
float VidstarController::GetHungerSpeed(VidstarAction action) const {
    return UNBUILT;
}
float VidstarController::GetSocialSpeed(VidstarAction action) const {
    return UNBUILT;
}
void VidstarController::SetEnergySpeed(VidstarAction action, float speed) {
    UNBUILT;
}
void VidstarController::SetHungerSpeed(VidstarAction action, float speed) {
    UNBUILT;
}
void VidstarController::SetSocialSpeed(VidstarAction action, float speed) {
    UNBUILT;
}
float VidstarController::GetCurrentSpeedEnergy() const {
    return UNBUILT;
}
float VidstarController::GetCurrentSpeedFood() const {
    return UNBUILT;
}
float VidstarController::GetCurrentSpeedSocial() const {
    return UNBUILT;
}
float VidstarController::GetCurrentSpeedMoti() const {
    return UNBUILT;
}
bool VidstarController::UpdateStatus(float current_day, float elapsedDays) {
    return UNBUILT;
}
void VidstarController::UpdateAttributes(float days) {
    UNBUILT;
}
void VidstarController::Eat(float amount) {
    UNBUILT;
}
void VidstarController::Sleep(float amount) {
    UNBUILT;
}
void VidstarController::motivationAction(VidstarMotivationLevels level) {
    UNBUILT;
}
void VidstarController::motivationIncrease(float amount) {
    UNBUILT;
}
void VidstarController::socialLifeIncrease(float amount) {
    UNBUILT;
}
void VidstarController::checkMotivationVideoPublished(float likeRatio) {
    UNBUILT;
}
std::int64_t VidstarController::getExperienciePerLevel(std::int64_t level) {
    return UNBUILT;
}
int VidstarController::getLevel(float experience) {
    return UNBUILT;
}
std::int64_t VidstarController::getExperecienceLevelPercent(std::int64_t level, std::int64_t percent) {
    return UNBUILT;
}
void VidstarController::AddMainExp(float amount) {
    UNBUILT;
}
void VidstarController::AddVideoExp(VideoMaker& video) {
    UNBUILT;
}
void VidstarController::incVidstarChannelExperience(DAO::Vidstar& row, ChannelType type, float amount) {
    UNBUILT;
}
float VidstarController::GetCurrentMainExp() const {
    return UNBUILT;
}
float VidstarController::GetMainExp(const DAO::Vidstar& row) {
    return UNBUILT;
}
int VidstarController::getChannelLevel(ChannelType type) const {
    return UNBUILT;
}
int VidstarController::getVidstarChannelLevel(const DAO::Vidstar& row, ChannelType type) {
    return UNBUILT;
}
void VidstarController::UpdateMainLevel() {
    UNBUILT;
}
bool VidstarController::UpdateVidstarMainLevel(DAO::Vidstar& row) {
    return UNBUILT;
}
void VidstarController::UpdateLevel(DAO::Vidstar& row) {
    UNBUILT;
}
void VidstarController::ForceMaxLevel(int level) {
    UNBUILT;
}
bool VidstarController::spendTalent() {
    return UNBUILT;
}
bool VidstarController::canGetMoreTalentPoints(int level) {
    return UNBUILT;
}
void VidstarController::AddPersonalityPoint(std::int64_t points) {
    UNBUILT;
}
void VidstarController::AddVideoSkills(VideoMaker& video) {
    UNBUILT;
}
void VidstarController::addVideoInstrumentSkills(VideoMakerMusic& video) {
    UNBUILT;
}
void VidstarController::addVideoCocinaSkills(VideoMakerCocina& video) {
    UNBUILT;
}
void VidstarController::AddVideoSkillsIA(DAO::Vidstar& row) {
    UNBUILT;
}
void VidstarController::EndCourse() {
    UNBUILT;
}
void VidstarController::AwardCourseSkills(const DAO::Course_state& state) {
    UNBUILT;
}
void VidstarController::AwardJob(const DAO::Jobs_data& job) {
    UNBUILT;
}
void VidstarController::IncreaseFriendLevelRelation(DAO::Friend_data& friendRow, float amount, bool save) {
    UNBUILT;
}
void VidstarController::JumpState(VidstarAction action, platform::Ref<PlayerStateManager> character) {
    UNBUILT;
}
void VidstarController::SetPartyRemainingTime(float days) {
    UNBUILT;
}
void VidstarController::SetJobRemainingTime(float days) {
    UNBUILT;
}
void VidstarController::SetCreateCompositionRemainingTime(float days) {
    UNBUILT;
}
void VidstarController::SetCreateRecipeRemainingTime(float seconds) {
    UNBUILT;
}
void VidstarController::SetCreateModaSetThink_RemainingTime(float seconds) {
    UNBUILT;
}
DAO::Cocina_receta* VidstarController::GetCreateRecipeInfoAsDaoReceta() const {
    return UNBUILT;
}
std::string VidstarController::GetRandomName(int sex) {
    return UNBUILT;
}

VidstarController::VidstarController() = default;
VidstarController::~VidstarController() = default;
