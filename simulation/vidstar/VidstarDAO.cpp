#include "simulation/vidstar/VidstarDAO.h"

#include "platform/core/Unbuilt.h"
#include "simulation/vidstar/VidstarController.h"

const VidstarDAO::Registry& VidstarDAO::Vidstars() {
    UNBUILT;
    static VidstarDAO::Registry none;
    return none;
}
void VidstarDAO::Reset() {
    UNBUILT;
}
void VidstarDAO::AddNewcomers() {
    UNBUILT;
}
DAO::Link<DAO::Vidstar> VidstarDAO::GetVidstar(std::int64_t id) {
    return UNBUILT;
}
platform::Ref<VidstarController> VidstarDAO::GetVidstarController(std::int64_t id) {
    return UNBUILT;
}
DAO::Link<DAO::Vidstar> VidstarDAO::GetVidstarPlayer() {
    return UNBUILT;
}
std::vector<DAO::Vidstar*> VidstarDAO::GetOtherVidstars() {
    return UNBUILT;
}
std::map<std::int64_t, platform::Ref<VidstarController>> VidstarDAO::GetProfessionalVidstars() {
    return UNBUILT;
}
platform::Ref<VidstarController> VidstarDAO::GetVidstarAtRanking(int position) {
    return UNBUILT;
}
int VidstarDAO::GetRanking(const DAO::Vidstar& vidstar) {
    return UNBUILT;
}
int VidstarDAO::GetReverseRanking(const DAO::Vidstar& vidstar) {
    return UNBUILT;
}
std::vector<DAO::Vidstar*> VidstarDAO::GetBestVidstarsList() {
    return UNBUILT;
}
std::vector<DAO::Vidstar*> VidstarDAO::GetBestVidstarsList(int fromPos, int length) {
    return UNBUILT;
}
std::vector<DAO::Vidstar*> VidstarDAO::GetRandomVidstarsNotControlled(int count) {
    return UNBUILT;
}
std::vector<DAO::Vidstar*> VidstarDAO::getRandomVidstarsNotControlledNotIn(
    const std::vector<DAO::Vidstar*>& excluded) {
    return UNBUILT;
}
DAO::Link<DAO::Vidstar> VidstarDAO::GetRandomOtherVidstar(std::int64_t excludedId) {
    return UNBUILT;
}
DAO::Link<DAO::Vidstar> VidstarDAO::GetRandomOtherProfessionalVidstar(std::int64_t excludedId) {
    return UNBUILT;
}
DAO::Link<DAO::Vidstar> VidstarDAO::GetRandomCompanyVidstar(std::int64_t excludedId) {
    return UNBUILT;
}
std::string VidstarDAO::GetPerkName(Perks perk) {
    return UNBUILT;
}
std::shared_ptr<platform::Picture> VidstarDAO::GetPerkSprite(Perks perk) {
    return UNBUILT;
}
void VidstarDAO::SaveVidstar(DAO::Vidstar& vidstar) {
    UNBUILT;
}
std::vector<DAO::Vidstar*> VidstarDAO::InsertMultipleVidstars(const std::vector<DAO::Vidstar*>& vidstars) {
    return UNBUILT;
}
platform::Routine VidstarDAO::SaveVidstars() {
    return UNBUILT;
}

std::unique_ptr<VidstarDAO::Registry> VidstarDAO::_vidstars;
