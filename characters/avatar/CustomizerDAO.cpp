#include "characters/avatar/CustomizerDAO.h"

#include "platform/core/Unbuilt.h"

std::span<const ClothType> CustomizerDAO::ClothDataValuesHelper() {
    return UNBUILT;
}
platform::Colour CustomizerDAO::hexToColor(std::string_view hex) {
    return UNBUILT;
}
std::string CustomizerDAO::ColorToHex(platform::Colour color) {
    return UNBUILT;
}
std::vector<const DAO::Cloth_item*> CustomizerDAO::GetColorsCloth(ClothType type, int sex, std::int64_t model,
                                                                  std::int64_t variation) {
    return UNBUILT;
}
AvatarData CustomizerDAO::ReadAvatar(std::string_view text) {
    return UNBUILT;
}
