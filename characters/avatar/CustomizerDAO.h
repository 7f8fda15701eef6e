// Small things that everybody needs who deals with looks.
#pragma once
#include <cstdint>
#include <span>
#include <string>
#include <string_view>
#include <vector>

#include "characters/avatar/AvatarData.h"
#include "platform/core/Enum.h"
#include "platform/core/Math.h"

namespace DAO {
struct Cloth_item;
}  // namespace DAO
enum class ClothType : int;

class CustomizerDAO {
public:
    ENUM_IN_CLASS(Sex, int, Male, Female, Both)

    static std::span<const ClothType> ClothDataValuesHelper();  // all of them, in order

    static platform::Colour hexToColor(std::string_view hex);  // white if it is no colour

    // The colours in which the character editor offers a garment.
    static std::vector<const DAO::Cloth_item*> GetColorsCloth(ClothType type, int sex, std::int64_t model,
                                                              std::int64_t variation);

    // A whole look in one line: sex # ids of what is worn, as "0#694,44,744".
    static AvatarData ReadAvatar(std::string_view text);
};
