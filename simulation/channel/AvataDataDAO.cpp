#include "simulation/channel/AvataDataDAO.h"

#include "platform/core/Unbuilt.h"

void AvataDataDAO::SaveAvatar(AvatarData* avatar, std::int64_t id_vidstar) {
    UNBUILT;
}
AvataDataDAO::Pieces AvataDataDAO::GetAvatarPieces(std::int64_t id_vidstar) {
    return UNBUILT;
}
AvataDataDAO::Pieces AvataDataDAO::CreateRandom(const DAO::Vidstar& vidstar) {
    return UNBUILT;
}
AvataDataDAO::Pieces AvataDataDAO::CreateCustom(DAO::Vidstar& vidstar, int num) {
    return UNBUILT;
}
AvataDataDAO::Pieces AvataDataDAO::InsertMultipleAvatarPieces(const Pieces& pieces) {
    return UNBUILT;
}
std::string AvataDataDAO::GetAnimatorControllerPath() {
    return UNBUILT;
}
std::string AvataDataDAO::GetAvatarPath() {
    return UNBUILT;
}

const std::array<std::string, 5> AvataDataDAO::custom_avatars_pieces{
    "1#201,1660,2198,1338,832,1749,564,867,777,592,603,1919,1538",
    "0#201,459,1860,49,2264,68,935,761,91,104,120,123,144,157",
    "1#201,1660,2198,1336,530,2272,564,678,776,592,603,1919,1538,633,646",
    "0#201,1939,1802,36,49,1717,68,80,86,91,1455,120,127,144,157",
    "1#201,1660,2198,1336,834,2276,564,1058,776,591,603,1919,612,633,651"};
const std::array<std::string, 5> AvataDataDAO::custom_avatars_hair_color{
    "color_brown_yellow_hair", "color_brown_chocolat_hair", "color_brown_chocolat_hair",
    "color_brown_yellow_hair", "color_red_hair"};
