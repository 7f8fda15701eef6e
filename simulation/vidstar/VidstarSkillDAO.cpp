#include "simulation/vidstar/VidstarSkillDAO.h"

#include "platform/core/Unbuilt.h"

void VidstarSkillDAO::InitChannel() {
    UNBUILT;
}
float VidstarSkillDAO::getSkillHouseCap() {
    return UNBUILT;
}
DAO::Link<DAO::Vidstar_skill> VidstarSkillDAO::getVidstarSkill(std::int64_t vidstarId, int skillType) {
    return UNBUILT;
}
VidstarSkillDAO::Skills VidstarSkillDAO::getAllVidstarSkills(std::int64_t vidstarId) {
    return UNBUILT;
}
VidstarSkillDAO::Skills VidstarSkillDAO::getOtherVidstarSkills(int skillType) {
    return UNBUILT;
}
DAO::Link<DAO::Vidstar_skill> VidstarSkillDAO::getBestSkill(const Skills& skills) {
    return UNBUILT;
}
void VidstarSkillDAO::generatePlayerInitialSkills(const DAO::Vidstar& vidstar, ChannelType type) {
    UNBUILT;
}
void VidstarSkillDAO::generatePlayerSkills(const DAO::Vidstar& vidstar, const SkillTypes& types) {
    UNBUILT;
}
void VidstarSkillDAO::generateVidstarsBasicSkills(ChannelType type, const Vidstars& vidstars) {
    UNBUILT;
}
void VidstarSkillDAO::generateBasicSkills(const SkillTypes& types, const Vidstars& vidstars) {
    UNBUILT;
}
void VidstarSkillDAO::generateVidstarsSkills(ChannelType type, const Vidstars& vidstars) {
    UNBUILT;
}
void VidstarSkillDAO::generateExperts(const SkillTypes& types, SkillType expertIn, const Vidstars& vidstars) {
    UNBUILT;
}
void VidstarSkillDAO::generateVersatiles(const SkillTypes& types, const Vidstars& vidstars) {
    UNBUILT;
}
void VidstarSkillDAO::insertMultipleSkills(const Skills& skills) {
    UNBUILT;
}
void VidstarSkillDAO::ShuffleSkills(SkillTypes& types) {
    UNBUILT;
}
platform::Routine VidstarSkillDAO::Update(float current_date, int day, std::int64_t savegame, float delta) {
    return UNBUILT;
}
float VidstarSkillDAO::getCocinaSkillIncrement(const DAO::Cocina_utensilio_skill& utensilSkill,
                                               DAO::Vidstar_skill* skill, float adequation) {
    return UNBUILT;
}
float VidstarSkillDAO::getCocinaTalentModifier(int skillType) {
    return UNBUILT;
}

const VidstarSkillDAO::SkillTypes VidstarSkillDAO::musicSkills{
    SkillType::Micros,    SkillType::Guitars,   SkillType::Basses, SkillType::Drums,
    SkillType::Keyboards, SkillType::Groovebox, SkillType::Horns,  SkillType::Strings};
const VidstarSkillDAO::SkillTypes VidstarSkillDAO::cocinaSkills{SkillType::Cortar,  SkillType::Hervir,
                                                                SkillType::Asar,    SkillType::Freir,
                                                                SkillType::Ligazon, SkillType::Gelificacion};
const VidstarSkillDAO::SkillTypes VidstarSkillDAO::modaSkills = cocinaSkills;  // fashion has none of its own
std::array<std::int64_t, 6> VidstarSkillDAO::house_cap_skill{7, 15, 27, 42, 62, 100};
float VidstarSkillDAO::getSkillIncrementFactor(float amount) {
    return UNBUILT;
}
