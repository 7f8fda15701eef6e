// Stores what people look like, and dresses those of a new game.
#pragma once
#include <array>
#include <cstdint>
#include <memory>
#include <string>
#include <vector>

#include "characters/avatar/AvatarData.h"

namespace DAO {
struct Avatar_piece;
struct Vidstar;
}  // namespace DAO

class AvataDataDAO {
public:
    using Pieces = std::vector<AvatarData::Piece>;
    using Rows = std::vector<DAO::Avatar_piece*>;

    static void SaveAvatar(AvatarData* avatar, std::int64_t id_vidstar);
    static Rows GetAvatarPieces(std::int64_t id_vidstar);
    static Pieces CreateRandom(const DAO::Vidstar& vidstar);  // unlike the star; not stored
    // One of the presets, with its name; not stored.
    static Pieces CreateCustom(DAO::Vidstar& vidstar, int num);
    static const Pieces& InsertMultipleAvatarPieces(const Pieces& pieces);  // stores them

    // The presets: sex # the clothes, the colour of hair and beard, the name.
    static const std::array<std::string, 5> custom_avatars_pieces, custom_avatars_hair_color,
        custom_avatars_names;
};
