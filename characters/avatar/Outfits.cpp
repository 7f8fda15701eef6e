// Whole outfits of an AvatarData: fixed ones, random ones, and whether they meet a dress code.
#include "characters/avatar/AvatarData.h"
#include "characters/avatar/CustomizerDAO.h"
#include "data/DAOExcel.h"
#include "data/tables/Cloth_color.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Cloth_npc_random_generator.h"
#include "data/tables/Cloth_owned.h"
#include "data/tables/Moda_set.h"
#include "platform/core/Random.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaStyle.h"

using DAO::Cloth_item;
using DAO::DAOExcel;
using enum ClothType;

// Hair, beard and the parts of the face aren't in the list, so they stay on.
void AvatarData::Undress() {
    makeup = 0;
    for (const ClothType type : {hat, headset, piercing, glasses, neck, jacket, dress, torso, legs, shoes})
        TakeOff(type);
}
// Make-up is set after Undress, which clears it. Ids for which GetCloth gives nothing are skipped,
// so a set may fill fewer than eight places.
void AvatarData::ApplyModaSet(const DAO::Moda_set& set) {
    Undress();
    makeup = set.Id_makeup;
    for (const std::int64_t id : {set.Id_cloth1, set.Id_cloth2, set.Id_cloth3, set.Id_cloth4, set.Id_cloth5,
                                  set.Id_cloth6, set.Id_cloth7, set.Id_cloth8})
        if (const ClothDAO::Cloth cloth = ClothDAO::GetCloth(id))
            SetClothToPiece(ClothType(cloth->Type), cloth, ClothDAO::GetOwned(id));
}
// Doesn't undress first: places for which there is no matching kitchen garment keep what they had,
// except jacket and dress, which are emptied at the end. The absolute value keeps the remainder at
// 0 or 1 for negative ids too: -3 gives 1. Without pieces there is no id to go by, so chance
// decides.
void AvatarData::SetRopaDeCocina() {
    // There are two kitchen outfits. The id of the Vidstar decides which one is worn.
    const std::int64_t variation =
        pieces.empty() ? platform::Random::Shared().Range(0, 2) : std::abs(pieces[0].Id_vidstar) % 2;
    for (const Cloth_item* cloth : ClothDAO::GetAll())
        if (cloth->Dresscode == int(ClothDAO::Dresscode::Chef) && cloth->Sex == std::int64_t(sex) &&
            cloth->Variation == variation)
            SetClothToPiece(ClothType(cloth->Type), cloth);
    SetClothToPiece(jacket, nullptr);
    SetClothToPiece(dress, nullptr);
}
void AvatarData::SetRopaNarrativaModa() {
    Undress();
    for (const std::int64_t id : {597, 833, 585, 2290, 2292, 2291, 1541})
        if (const ClothDAO::Cloth cloth = ClothDAO::GetCloth(id))
            SetClothToPiece(ClothType(cloth->Type), cloth);
    if (const ClothDAO::Cloth bob = ClothDAO::GetCloth(766)) {
        SetClothToPiece(ClothType(bob->Type), bob);
        // Relies on SetClothToPiece having made the piece, as GetPiece is used without a check.
        // Setting one colour and clearing the other replaces whatever colours came with the
        // garment.
        GetPiece(ClothType(bob->Type))->Color_1 = "color_black_hair";
        GetPiece(ClothType(bob->Type))->Color_2.clear();
    }
    // Undress leaves the beard on, so it is taken off separately.
    SetClothToPiece(beard, nullptr);
}

// ---- Random looks.

AvatarData AvatarData::CreateRandom() {
    return CreateRandom(platform::Random::Shared().Range(0, 2) == 1 ? ESex::Female : ESex::Male, false);
}

namespace {

struct Family {  // the pieces and hair colours of one race
    std::set<std::int64_t> pieces;
    std::vector<const DAO::Cloth_color*> hairColors;
};

// Rows of the generator table carry either a garment or a colour in Id_cloth, and Is_cloth tells
// which. The colour ids are gathered first and then looked up in the colour table, where only
// those with a Workshop_hairdress_num of 1 or more are kept. With onlyEditor, colours must also be
// marked Only_editor.
Family GetFamily(AvatarData::Race race, bool onlyEditor) {
    Family family;
    std::set<std::int64_t> colors;
    for (const DAO::Cloth_npc_random_generator* row : DAOExcel::Cloth_npc_random_generator->fill())
        if (row->Race == platform::NameOf(race))
            (row->Is_cloth ? family.pieces : colors).insert(row->Id_cloth);
    for (const DAO::Cloth_color* color : DAOExcel::Cloth_color->fill())
        if (color->Workshop_hairdress_num >= 1 && colors.contains(color->Id) &&
            (!onlyEditor || color->Only_editor != 0))
            family.hairColors.push_back(color);
    return family;
}

}  // namespace

// Settles by chance which optional places are filled, then the race and hair colour, and last
// picks a garment for each worn place from those that pass the filters. A place with no candidates
// is left as it is in a new AvatarData.
AvatarData AvatarData::CreateRandom(ESex sex, bool useOnlyEditorCloth) {
    platform::Random& chance = platform::Random::Shared();
    AvatarData look;
    look.sex = sex;

    const bool hasBeard = sex == ESex::Male && chance.Range(0, 3) == 0;
    const bool hasGlasses = chance.Range(0, 15) == 0;
    const bool hasPiercing = chance.Range(0, 10) == 0;
    const bool hasNeck = chance.Range(0, 10) == 0;
    // The draw stands before the flag, so a number is used up either way and later draws don't
    // shift.
    const bool hasDress = chance.Range(0, 10) == 0 && !useOnlyEditorCloth;
    const bool hasJacket = chance.Range(0, 10) == 0 && !useOnlyEditorCloth;
    const float r = chance.Value();
    // A value of .6 gives Black; below .5 it is White, and from .75 on Yellow.
    const Family family = GetFamily(r < .5f    ? Race::White
                                    : r < .75f ? Race::Black
                                               : Race::Yellow,
                                    useOnlyEditorCloth);
    // Chosen once for the whole look, so that hair and beard match. An empty name leaves the
    // colours that SetRandomPiece gave.
    const std::string hairColor =
        family.hairColors.empty() ? "" : family.hairColors[chance.Index(family.hairColors.size())]->Name;

    // Top and trousers give way to a dress. Hats, headsets and the head itself are left out of
    // random looks, and places not named here are filled.
    const auto isWorn = [&](ClothType type) {
        switch (type) {
            case torso:
            case legs:
                return !hasDress;
            case head:
            case headset:
            case hat:
                return false;
            case beard:
                return hasBeard;
            case piercing:
                return hasPiercing;
            case glasses:
                return hasGlasses;
            case neck:
                return hasNeck;
            case dress:
                return hasDress;
            case jacket:
                return hasJacket;
            default:
                return true;
        }
    };
    for (const ClothType type : CustomizerDAO::ClothDataValuesHelper()) {
        if (!isWorn(type)) continue;
        // The two groups differ on purpose in the filter below: eyebrows pass whatever their style
        // or race, hair must pass both tests, and mouth, eyes and skin are tested by race only.
        const bool isFace = type == mouth || type == eyes || type == eyebrows || type == skin;
        const bool goesByRace = type == mouth || type == hair || type == eyes || type == skin;
        ClothDAO::Clothes possible = ClothDAO::GetCloth(type, int(sex), useOnlyEditorCloth);
        std::erase_if(possible, [&](const Cloth_item* cloth) {
            return (!isFace && (cloth->Style_1 == "None" || cloth->Style_1 == "Costume")) ||
                   (goesByRace && !family.pieces.contains(cloth->Id));
        });
        if (possible.empty()) continue;
        SetRandomPiece(look, type, possible);
        if ((type == hair || type == beard) && !hairColor.empty()) {
            look.GetPiece(type)->Color_1 = hairColor;
            look.GetPiece(type)->Color_2.clear();
        }
    }
    return look;
}

// ---- Dress codes.

namespace {

// Counts garments, not matching colours.
struct Hits {
    int color = 0, style = 0;
};

// Pieces without a known garment, and those that IsGarment rejects, don't count.
Hits CountHits(const AvatarData& look, std::int64_t id_color, int id_style) {
    const std::string& color = ClothDAO::GetColor(id_color)->Name;
    Hits hits;
    for (const AvatarData::Piece& piece : look.pieces) {
        const ClothDAO::Cloth cloth = ClothDAO::GetCloth(piece.Id_cloth);
        if (!cloth || !ClothDAO::IsGarment(*cloth)) continue;
        // The two comparisons are joined by "or", so a garment whose first and second colour both
        // fit still adds 1.
        hits.color += ModaLibraryDAO::AreColorsFromSameFamily(ClothDAO::GetColor1_Owned(*cloth), color) ||
                      ModaLibraryDAO::AreColorsFromSameFamily(ClothDAO::GetColor2_Owned(*cloth), color);
        // An id_style below 1 means that no style is asked for, and then the count stays 0.
        hits.style += id_style >= 1 && cloth->Style_1 == platform::NameOf(ModaStyle(id_style));
    }
    return hits;
}

}  // namespace

// Without a style the colour alone decides. With one, both counts must reach clothNumber: for 2
// garments, two hits in style and one in colour fail. For Costume the style is enough.
bool AvatarData::DoesPlayerSatisfiesDresscode(int clothNumber, std::int64_t id_color, int id_style) const {
    if (clothNumber == 0) return true;
    const Hits hits = CountHits(*this, id_color, id_style);
    if (id_style < 1) return hits.color >= clothNumber;
    if (hits.style < clothNumber) return false;
    return id_style == int(ModaStyle::Costume) || hits.color >= clothNumber;
}
int AvatarData::GetPlayerDresscodeScore(int clothNumber, std::int64_t id_color, int id_style) const {
    // Nothing is asked for, so the score is full. Returning here also keeps the division below
    // from having a zero divisor.
    if (clothNumber == 0) return 100;
    const Hits hits = CountHits(*this, id_color, id_style);
    // Colour and style give up to 50 each when clothNumber garments fit. With 4 asked for, 2 hits
    // in colour and 3 in style give 25 + 37.5, which is cut to 62.
    const auto part = [&](int count) { return float(count) / float(clothNumber) * 50; };
    return int(part(hits.color) + (id_style >= 1 ? part(hits.style) : 0));
}
