// The pieces of a look, and how they are changed one by one. Whole outfits are in Outfits.cpp.
#include "characters/avatar/AvatarData.h"

#include "characters/avatar/CustomizerDAO.h"
#include "data/DAOExcel.h"
#include "data/tables/Avatar_piece.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Cloth_owned.h"
#include "platform/core/Log.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "simulation/channel/AvataDataDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::Cloth_item;
using DAO::DAOExcel;

namespace {

void LogMissing(ClothType type) {
    platform::LogError("***** ", platform::NameOf(type), ": this look has no such piece");
}

// Sets just the place and the savegame; SetPieces adds the owner if it has rows to read it from.
AvatarData::Piece EmptyPiece(ClothType type) {
    AvatarData::Piece piece;
    piece.Enum_type = std::int64_t(type);
    piece.Id_savegame = Engine::savegame;
    return piece;
}

// The id stays out because Save decides it: a piece with an id keeps it, and one without takes
// that of the new row.
template <class From, class To>
void CopyPiece(const From& from, To& to) {  // all but the id
    to.Enum_type = from.Enum_type;
    to.Id_vidstar = from.Id_vidstar;
    to.Type = from.Type;
    to.Variation = from.Variation;
    to.Id_savegame = from.Id_savegame;
    to.Id_cloth = from.Id_cloth;
    to.Color_1 = from.Color_1;
    to.Color_2 = from.Color_2;
}

// The order of the catalogue decides between several that pass the test. Without a match the
// result is nullptr, which SetClothToPiece takes as an empty place.
template <class Test>
const Cloth_item* FirstOf(ClothType type, AvatarData::ESex sex, Test&& test) {
    for (const Cloth_item* cloth : ClothDAO::GetCloth(type))
        if (cloth->Sex == std::int64_t(sex) && test(*cloth)) return cloth;
    return nullptr;
}
const Cloth_item* FirstOf(ClothType type, AvatarData::ESex sex) {
    return FirstOf(type, sex, [](auto&) { return true; });
}

// The garment worn at this place; nullptr if there is none, or if it is made for the other sex.
const Cloth_item* WornOn(const AvatarData& look, ClothType type) {
    const AvatarData::Piece* piece = look.GetPiece(type);
    if (!piece) return nullptr;
    return FirstOf(type, look.sex, [&](auto& cloth) { return cloth.Id == piece->Id_cloth; });
}

// Returns the garment with the next number up or down. After the last number comes the first, and the other
// way round. `number` reads a garment's number.
template <class Number>
const Cloth_item* StepTo(const ClothDAO::Clothes& possible, std::int64_t now, int direction,
                         Number&& number) {
    // Numbers may have gaps, so this walks through 0 to the highest until a garment has the
    // number. With 1, 2 and 5, a step up from 5 tries 0 and returns 1; a step down from 1 tries 0,
    // then wraps to 5. Of several garments with the same number, the first in the list is
    // returned.
    std::int64_t highest = 0;
    for (const Cloth_item* cloth : possible) highest = std::max(highest, number(*cloth));
    // One round is highest + 1 steps, which ends at the starting number itself. A single garment
    // therefore follows itself, and an empty list gives nullptr.
    for (std::int64_t left = highest + 1; left > 0; --left) {
        now += direction;
        if (now > highest) now = 0;
        if (now < 0) now = highest;
        for (const Cloth_item* cloth : possible)
            if (number(*cloth) == now) return cloth;
    }
    return nullptr;
}

platform::Colour Tint(const std::string& ofPiece, const Cloth_item* cloth, const std::string& ofCloth,
                      int editableColors) {
    static constexpr float strength = 1.25f;
    // A colour stored with the piece wins over the one in the catalogue.
    const std::string& name = ofPiece.empty() ? ofCloth : ofPiece;
    platform::Colour tint;
    // A garment with fewer editable colours than asked for keeps the default tint, even if a
    // colour is named. The strength below is applied in both cases.
    if (cloth && !name.empty() && cloth->Num_editable_colors >= editableColors)
        tint = ClothDAO::GetColorEngine(name);
    return {tint.r * strength, tint.g * strength, tint.b * strength, tint.a * strength};
}

}  // namespace

// ---- Pieces.

std::int64_t AvatarData::Piece::Save() const {
    DAO::Link<DAO::Avatar_piece> row = Id ? DAOExcel::Avatar_piece->getByid(Id) : nullptr;
    if (!row) {
        row = DAOExcel::Avatar_piece->New();
        // The piece has an id but its row is gone: the new row takes over that id, so the piece
        // still points to it.
        if (Id) row->Id = Id;
    }
    CopyPiece(*this, *row);
    row->Save();
    // The piece itself is const here and doesn't learn a new id. Whoever saves a piece without one
    // must store the result, or the next Save makes another row.
    return row->Id;
}

// One empty piece for each type that CustomizerDAO lists. The setters change these pieces and
// don't add any, so a type outside that list is only logged.
AvatarData::AvatarData() {
    for (const ClothType type : CustomizerDAO::ClothDataValuesHelper()) pieces.push_back(EmptyPiece(type));
}
AvatarData::AvatarData(const Rows& rows, ESex sex) : AvatarData() {
    SetPieces(rows);
    this->sex = sex;
}
AvatarData AvatarData::GetCopy() const {
    AvatarData copy = *this;
    // Without ids, saving the copy makes new rows and leaves those of the original as they are.
    for (Piece& piece : copy.pieces) piece.Id = 0;
    return copy;
}
void AvatarData::SetPieces(const Rows& rows) {
    makeup = 0;
    pieces.clear();
    for (const ClothType type : CustomizerDAO::ClothDataValuesHelper()) {
        pieces.push_back(EmptyPiece(type));
        // The owner comes from the first row, so that places without a row of their own belong to
        // the same vidstar.
        if (!rows.empty()) pieces.back().Id_vidstar = rows.front()->Id_vidstar;
    }
    for (const DAO::Avatar_piece* row : rows) {
        // SetPiece doesn't copy the id, so it is set here; otherwise Save would make a second row
        // for the same place. If two rows have the same type, the later one wins.
        if (Piece* piece = GetPiece(ClothType(row->Enum_type)); piece && row->Id) piece->Id = row->Id;
        SetPiece(*row);
    }
}
void AvatarData::BackToOriginalPieces(std::int64_t idVidstar) {
    SetPieces(AvataDataDAO::GetAvatarPieces(idVidstar));
    const auto engine = Engine::Get();
    // Only the engine's current vidstar gets the colours of owned garments; others keep those of
    // their rows.
    if (engine && engine->vidstar && engine->vidstar->GetID() == idVidstar) SetCustomOwnedVariations();
}

AvatarData::Piece* AvatarData::GetPiece(ClothType type) {
    // The search is written once, in the const version. Casting const away is allowed because this
    // object isn't const here.
    return const_cast<Piece*>(std::as_const(*this).GetPiece(type));
}
const AvatarData::Piece* AvatarData::GetPiece(ClothType type) const {
    // The result points into the vector, so it must not be kept across SetPieces, which builds the
    // list anew.
    const auto found = std::ranges::find(pieces, std::int64_t(type), &Piece::Enum_type);
    return found == pieces.end() ? nullptr : &*found;
}
// In a new row of the clothes editor, the path is only a folder at first: that counts as no file.
static std::string FileOf(const std::string& path) {
    return path.ends_with('/') ? "" : path;
}
std::string AvatarData::GetGenericPartAndTexture(std::string& texture, ClothType type) {
    texture.clear();
    const Piece* piece = GetPiece(type);
    if (!piece) return {};
    const ClothDAO::Clothes& all = ClothDAO::GetCloth(type);
    const auto worn = std::ranges::find_if(all, [&](auto* cloth) { return cloth->Id == piece->Id_cloth; });
    // If the piece's garment isn't in the catalogue, the first one for this type and sex stands
    // in. It is also written into the piece below, so that the look agrees with what is shown;
    // asking for the paths can therefore change the look.
    const Cloth_item* cloth = worn == all.end() ? FirstOf(type, sex) : *worn;
    if (!cloth) return {};
    if (worn == all.end()) SetClothToPiece(type, cloth);
    texture = FileOf(cloth->Path_texture);
    return FileOf(cloth->Path_prefab);
}
platform::Colour AvatarData::GetCurrentColor1(ClothType type) const {
    const Piece* piece = GetPiece(type);
    const ClothDAO::Cloth cloth = piece ? ClothDAO::GetCloth(piece->Id_cloth) : nullptr;
    return Tint(piece ? piece->Color_1 : "", cloth, cloth ? cloth->Color_1 : "", 1);
}
platform::Colour AvatarData::GetCurrentColor2(ClothType type) const {
    const Piece* piece = GetPiece(type);
    const ClothDAO::Cloth cloth = piece ? ClothDAO::GetCloth(piece->Id_cloth) : nullptr;
    // The 2 asks for a garment with at least two editable colours.
    return Tint(piece ? piece->Color_2 : "", cloth, cloth ? cloth->Color_2 : "", 2);
}
// Row ids and owners are left out, so a look and its GetCopy give the same text.
std::string AvatarData::ToText() const {
    std::string text = platform::Join(int(sex));
    for (const Piece& piece : pieces)
        text += platform::Join(' ', piece.Id_cloth, ' ', piece.Type, ' ', piece.Variation, piece.Color_1,
                               piece.Color_2);
    return text;
}
bool AvatarData::IsDoubleOf(const AvatarData& other) const {
    const auto isNear = [&](ClothType type) {
        // These tints are already multiplied by 1.25. A summed difference of .3 before that counts
        // as .375 and is near; .35 counts as .4375 and isn't.
        const platform::Colour a = GetCurrentColor1(type), b = other.GetCurrentColor1(type);
        // Similar colours count as the same.
        return std::abs(a.r - b.r) + std::abs(a.g - b.g) + std::abs(a.b - b.b) < .4f;
    };
    // The torso is compared by model file and catalogue colour, so a colour of the owner's own
    // makes no difference. Either this match or skin and hair together are enough.
    const Cloth_item *mine = WornOn(*this, ClothType::torso), *theirs = WornOn(other, ClothType::torso);
    return (mine && theirs && mine->Path_prefab == theirs->Path_prefab && mine->Color_1 == theirs->Color_1) ||
           (isNear(ClothType::skin) && isNear(ClothType::hair));
}

// ---- Changing single pieces.

void AvatarData::SetClothToPiece(ClothType type, const Cloth_item* cloth, const DAO::Cloth_owned* owned) {
    Piece* piece = GetPiece(type);
    if (!piece) return LogMissing(type);
    // Without a garment the place is emptied but the piece remains, with its id and owner, so that
    // it can be filled and saved again.
    piece->Id_cloth = cloth ? std::int64_t(cloth->Id) : 0;
    piece->Type = cloth ? cloth->Model : 0;
    piece->Variation = cloth ? cloth->Variation : 0;
    piece->Color_1 = cloth ? cloth->Color_1 : "";
    piece->Color_2 = cloth ? cloth->Color_2 : "";
    // Owned colours replace those of the catalogue, and the return keeps the beard rule below from
    // overwriting them.
    if (owned) return SetClothOwned(type, owned);
    if (const Piece* above = GetPiece(ClothType::hair);
        type == ClothType::beard && cloth && above && !above->Color_1.empty())
        piece->Color_1 = above->Color_1;  // a new beard has the colour of the hair
}
void AvatarData::TakeOff(ClothType type) {
    // A look without top, trousers or shoes would be shown in the first ones of the catalogue.
    const bool leavesPlainOne =
        type == ClothType::torso || type == ClothType::legs || type == ClothType::shoes;
    SetClothToPiece(type, leavesPlainOne ? ClothDAO::GetBasicCloth(type, int(sex)) : nullptr);
}
void AvatarData::SetClothOwned(ClothType type, const DAO::Cloth_owned* owned) {
    Piece* piece = GetPiece(type);
    if (!piece) return LogMissing(type);
    // A null row empties both colours, and Tint then falls back to those of the catalogue.
    piece->Color_1 = owned ? owned->Color_1 : "";
    piece->Color_2 = owned ? owned->Color_2 : "";
}
void AvatarData::SetCustomOwnedVariations() {
    for (const Piece& piece : pieces)
        SetClothOwned(ClothType(piece.Enum_type), ClothDAO::GetOwned(piece.Id_cloth));
}
void AvatarData::SetPiece(const DAO::Avatar_piece& row) {
    Piece* piece = GetPiece(ClothType(row.Enum_type));
    if (!piece) return LogMissing(ClothType(row.Enum_type));
    // Id, owner and savegame are left alone: a row can be applied to a look without the piece
    // changing whose it is.
    piece->Id_cloth = row.Id_cloth;
    piece->Type = row.Type;
    piece->Variation = row.Variation;
    piece->Color_1 = row.Color_1;
    piece->Color_2 = row.Color_2;
}
void AvatarData::SetPiece(ClothType type, std::int64_t model) {
    // The first garment of this model decides variation and colour. An unknown model leaves the
    // piece as it is.
    const Cloth_item* cloth = FirstOf(type, sex, [&](auto& cloth) { return cloth.Model == model; });
    if (cloth && GetPiece(type)) SetClothToPiece(type, cloth);
}
void AvatarData::SetVariation(ClothType type, std::int64_t variation) {
    const Cloth_item* worn = WornOn(*this, type);
    if (!worn) return;
    // Stands in if the wanted variation doesn't exist: with 0, 2 and 3, asking for 1 gives 0. The
    // worn garment passes the same filter, so there is one to fall back on.
    const Cloth_item* lowest = nullptr;
    for (const Cloth_item* cloth : ClothDAO::GetCloth(type)) {
        if (cloth->Sex != std::int64_t(sex) || cloth->Model != worn->Model) continue;
        if (cloth->Variation == variation) return SetClothToPiece(type, cloth);
        if (!lowest || cloth->Variation < lowest->Variation) lowest = cloth;
    }
    SetClothToPiece(type, lowest);
}
void AvatarData::SetColor(ClothType type, const std::string& color) {
    const Cloth_item* worn = WornOn(*this, type);
    if (!worn) return;
    const auto isAlike = [&](const Cloth_item& cloth) {
        return cloth.Model == worn->Model && cloth.Variation == worn->Variation;
    };
    const Cloth_item* wanted =
        FirstOf(type, sex, [&](auto& cloth) { return isAlike(cloth) && cloth.Color_1 == color; });
    // If the colour doesn't exist, the first garment of the same model and variation is taken; the
    // worn one qualifies, so the place isn't emptied.
    SetClothToPiece(type, wanted ? wanted : FirstOf(type, sex, isAlike));
}
void AvatarData::ChangePiece(ClothType type, int direction) {
    const Cloth_item* worn = WornOn(*this, type);
    if (!worn) return;
    ClothDAO::Clothes possible;
    for (const Cloth_item* cloth : ClothDAO::GetCloth(type))
        if (cloth->Sex == std::int64_t(sex)) possible.push_back(cloth);
    // Steps by model, which several garments can share. Variation and colour therefore start again
    // at the first one listed for the new model.
    SetClothToPiece(type, StepTo(possible, worn->Model, direction, [](auto& cloth) { return cloth.Model; }));
}
void AvatarData::ChangeVariation(ClothType type, int direction) {
    const Cloth_item* worn = WornOn(*this, type);
    if (!worn) return;
    ClothDAO::Clothes possible;
    for (const Cloth_item* cloth : ClothDAO::GetCloth(type))
        if (cloth->Sex == std::int64_t(sex) && cloth->Model == worn->Model) possible.push_back(cloth);
    // The list holds just the worn model, so the step stays within it; the colour goes back to the
    // first one listed for that variation.
    SetClothToPiece(
        type, StepTo(possible, worn->Variation, direction, [](auto& cloth) { return cloth.Variation; }));
}
void AvatarData::ChangeColor(ClothType type, int direction) {
    const Cloth_item* worn = WornOn(*this, type);
    if (!worn) return;
    ClothDAO::Clothes alike;  // each colour is a separate garment
    for (const Cloth_item* cloth : ClothDAO::GetCloth(type))
        if (cloth->Sex == std::int64_t(sex) && cloth->Model == worn->Model &&
            cloth->Variation == worn->Variation)
            alike.push_back(cloth);
    // Colours have no number to step by, so the place in the list counts. With three of them, a
    // step up from place 2 gives 3 and wraps to 0, and a step down from 0 gives -1 and wraps to 2.
    const auto place = std::ranges::find(alike, worn) - alike.begin() + direction;
    const auto count = std::ptrdiff_t(alike.size());
    SetClothToPiece(type, alike[std::size_t(place < 0 ? count - 1 : place >= count ? 0 : place)]);
}
void AvatarData::ChangeSex() {
    ChangeSex(sex == ESex::Female ? ESex::Male : ESex::Female);
}
void AvatarData::ChangeSex(ESex newSex) {
    sex = newSex;
    // Garments are made for one sex, and WornOn wouldn't find the old ones any more, so each type
    // starts again at its first garment. The sex must be set before, as FirstOf is asked for the
    // new one. A type with nothing for that sex is emptied.
    for (const auto& [type, clothes] : ClothDAO::dClothItems()) SetClothToPiece(type, FirstOf(type, sex));
}
void AvatarData::SetRandomPiece(AvatarData& avatar, ClothType type,
                                const std::vector<const Cloth_item*>& possible) {
    // Nothing to choose from leaves the piece as it is. Type and sex of the garments aren't
    // checked here, so the list must already fit the avatar.
    if (possible.empty()) return;
    avatar.SetClothToPiece(type, possible[platform::Random::Shared().Index(possible.size())]);
}
