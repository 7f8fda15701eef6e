/*
 * Stores the clothing pieces that make up a look, and makes looks for new people, either drawn at
 * random or built from one of five presets. CreateRandom and CreateCustom only return pieces,
 * stamped with the id and savegame of the given person; they reach the table when passed to
 * InsertMultipleAvatarPieces. SaveAvatar and GetAvatarPieces go by the running savegame instead.
 */
#include "simulation/channel/AvataDataDAO.h"

#include "characters/avatar/AvatarData.h"
#include "data/DAOExcel.h"
#include "data/tables/Avatar_piece.h"
#include "data/tables/Cloth_color.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::DAOExcel;

// The three preset arrays are read with the same index, so an entry added or moved in one has to
// be added or moved in the others.
const std::array<std::string, 5> AvataDataDAO::custom_avatars_pieces{
    "1#201,1660,2198,1338,832,1749,564,867,777,592,603,1919,1538",
    "0#201,459,1860,49,2264,68,935,761,91,104,120,123,144,157",
    "1#201,1660,2198,1336,530,2272,564,678,776,592,603,1919,1538,633,646",
    "0#201,1939,1802,36,49,1717,68,80,86,91,1455,120,127,144,157",
    "1#201,1660,2198,1336,834,2276,564,1058,776,591,603,1919,612,633,651"};
const std::array<std::string, 5> AvataDataDAO::custom_avatars_hair_color{
    "color_brown_yellow_hair", "color_brown_chocolat_hair", "color_brown_chocolat_hair",
    "color_brown_yellow_hair", "color_red_hair"};

void AvataDataDAO::SaveAvatar(AvatarData* avatar, std::int64_t id_vidstar) {
    if (!avatar) return;
    for (auto& piece : avatar->pieces) {
        piece.Id_vidstar = id_vidstar;
        piece.Id_savegame = Engine::savegame;
        piece.Id = piece.Save();  // so that the next save changes the same row
    }
}

AvataDataDAO::Rows AvataDataDAO::GetAvatarPieces(std::int64_t id_vidstar) {
    return DAOExcel::Avatar_piece->FillData([&](const DAO::Avatar_piece& piece) {
        return piece.Id_savegame == Engine::savegame && piece.Id_vidstar == id_vidstar;
    });
}

const std::array<std::string, 5> AvataDataDAO::custom_avatars_names{
    "Tilly Tempo", "Otto Spoon", "Lola Thunder", "Nico Maybe", "Ruby Rewind"};

// Draws again if a look is too much like the star's, because such a friend would puzzle the player.
static AvatarData RandomLookUnlikeTheStar(AvatarData::ESex sex) {
    using platform::Random;
    const auto engine = Engine::Get();
    const AvatarData* star = engine && engine->vidstar ? engine->vidstar->avatar.get() : nullptr;
    AvatarData look = AvatarData::CreateRandom(sex, false);
    std::swap(Random::Shared(), Random::Looks());  // more tries must not change other random events
    // Allows 20 more draws, so 21 looks at most; the last is taken even if it still resembles the
    // star. Without an engine or a star the first draw stands.
    for (int triesLeft = 20; star && triesLeft > 0 && look.IsDoubleOf(*star); --triesLeft)
        look = AvatarData::CreateRandom(sex, false);
    // Puts the generators back. A return between the two swaps would leave them exchanged for all
    // later draws.
    std::swap(Random::Shared(), Random::Looks());
    return look;
}

AvataDataDAO::Pieces AvataDataDAO::CreateRandom(const DAO::Vidstar& vidstar) {
    Pieces pieces;
    for (AvatarData::Piece& piece : RandomLookUnlikeTheStar(AvatarData::ESex(vidstar.Sex)).pieces) {
        piece.Id_vidstar = vidstar.Id;
        piece.Id_savegame = vidstar.Id_savegame;
        pieces.push_back(piece);
    }
    return pieces;
}

AvataDataDAO::Pieces AvataDataDAO::CreateCustom(DAO::Vidstar& vidstar, int num) {
    const auto preset = std::size_t(num);
    // at() throws for a num outside 0 to 4; a negative one has become a huge index by then. This
    // check also covers the plain [preset] reads of the hair colour and the name.
    const std::string& text = custom_avatars_pieces.at(preset);
    const std::size_t hash = text.find('#');
    // The commas at both ends make the search match whole ids: item 20 is looked up as ",20,",
    // which ",201,1660," doesn't contain.
    const std::string wanted = "," + text.substr(hash + 1) + ",";
    const auto hair = ClothDAO::GetColor(custom_avatars_hair_color[preset]);

    Pieces pieces;
    for (const DAO::Cloth_item* item : DAOExcel::Cloth_item->fill()) {
        if (wanted.find(platform::Join(",", item->Id, ",")) == std::string::npos) continue;
        AvatarData::Piece& piece = pieces.emplace_back();
        piece.Id_cloth = item->Id;
        piece.Enum_type = item->Type;
        piece.Type = item->Model;
        piece.Variation = item->Variation;
        piece.Id_vidstar = vidstar.Id;
        piece.Id_savegame = vidstar.Id_savegame;
        const bool isHair = item->Type == int(ClothType::hair) || item->Type == int(ClothType::beard);
        // If the preset's colour isn't found, the hair or beard stays in the list with the colours
        // a new piece has.
        if (isHair && !hair) continue;
        piece.Color_1 = isHair ? hair->Name : item->Color_1;
        piece.Color_2 = item->Color_2;
    }
    vidstar.Sex = platform::ToWhole(text.substr(0, hash)).value_or(0);
    vidstar.Name = custom_avatars_names[preset];
    // The person is saved here with the new sex and name, while storing the pieces is left to the
    // caller.
    vidstar.Save();
    return pieces;
}

// Returns the very list it was given, so the result of passing a temporary mustn't be kept by
// reference.
const AvataDataDAO::Pieces& AvataDataDAO::InsertMultipleAvatarPieces(const Pieces& pieces) {
    for (const AvatarData::Piece& piece : pieces) piece.Save();
    return pieces;
}
