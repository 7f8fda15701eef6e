/*
 * Turns short texts into colours and whole looks, and picks from the catalogue the colour versions
 * of a garment that may be offered now.
 */
#include "characters/avatar/CustomizerDAO.h"

#include "data/DAOExcel.h"
#include "data/tables/Avatar_piece.h"
#include "data/tables/Cloth_item.h"
#include "platform/core/Text.h"
#include "services/seasons/SeasonCustomizer.h"
#include "services/utilities/EnumUtil.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"

using DAO::DAOExcel;

std::span<const ClothType> CustomizerDAO::ClothDataValuesHelper() {
    return EnumUtil::GetValues<ClothType>();
}

static int ReadByte(std::string_view digits) {
    int value = 0;
    digits = platform::Trim(digits);
    const auto end = digits.data() + digits.size();
    const auto read = std::from_chars(digits.data(), end, value, 16);
    // The digits must be hexadecimal to the end: "80" gives 128, but "8G" gives 255, like any
    // unreadable part.
    return read.ec == std::errc() && read.ptr == end ? value : 255;
}
platform::Colour CustomizerDAO::hexToColor(std::string_view hex) {
    if (hex == "0") return {0, 0, 0, 1};
    if (hex.size() < 6) return {};
    const std::string digits = platform::Replace(std::string(hex), "#", "");
    // Checked again without the '#': "#12345" has six characters but only five digits. A full
    // "#FF8000" becomes 1, .5 and 0, with alpha 1 because there are no eight digits.
    if (digits.size() < 6) return {};
    const auto part = [&](std::size_t from) { return float(ReadByte(digits.substr(from, 2))) / 255; };
    return {part(0), part(2), part(4), digits.size() == 8 ? part(6) : 1};
}

std::vector<const DAO::Cloth_item*> CustomizerDAO::GetColorsCloth(ClothType type, int sex, std::int64_t model,
                                                                  std::int64_t variation) {
    // A row with Real_world_events 0 is offered all year, others only while their number is that
    // of the current season.
    const auto season = std::int64_t(SeasonCustomizer::GetCurrentSeason());
    std::vector<const DAO::Cloth_item*> colors;
    for (const DAO::Cloth_item* cloth : ClothDAO::GetCloth(type))
        if (cloth->Sex == sex && cloth->Model == model && cloth->Variation == variation &&
            (cloth->Real_world_events == 0 || cloth->Real_world_events == season) &&
            !cloth->Color_1.empty() && cloth->Num_editable_colors > 0)
            colors.push_back(cloth);
    return colors;
}

AvatarData CustomizerDAO::ReadAvatar(std::string_view text) {
    const std::vector<std::string_view> parts = platform::Split(text, '#');
    const auto sex = platform::ToWhole(parts[0]);
    // At least one '#' and a whole number before it are required.
    if (!sex || parts.size() < 2)
        throw std::invalid_argument("This is no look: \"" + std::string(text) + "\"");
    AvatarData look;
    look.sex = AvatarData::ESex(*sex);
    // Garments go on in the order of the catalogue, not of the text, and ids that it lacks are
    // passed over silently.
    for (const DAO::Cloth_item* cloth : DAOExcel::Cloth_item->fill())
        if (DAOExcel::valueInList(cloth->Id, parts[1])) look.SetClothToPiece(ClothType(cloth->Type), cloth);
    return look;
}
