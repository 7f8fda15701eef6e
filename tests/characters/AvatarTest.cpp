// What people wear, how it is changed, and how random looks are made.
#include <doctest/doctest.h>

#include "characters/avatar/AvatarData.h"
#include "characters/avatar/CustomizerDAO.h"
#include "data/DAOExcel.h"
#include "data/tables/Avatar_piece.h"
#include "data/tables/Cloth_color.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Cloth_owned.h"
#include "platform/core/Random.h"
#include "simulation/channel/AvataDataDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/shops/fashion/ModaStyle.h"

using DAO::Cloth_item;
using DAO::DAOExcel;
using ESex = AvatarData::ESex;
using enum ClothType;

static std::int64_t Worn(const AvatarData& look, ClothType type) {
    return look.GetPiece(type)->Id_cloth;
}
static bool IsEmpty(const AvatarData& look, ClothType type) {
    const ClothDAO::Cloth cloth = ClothDAO::GetCloth(Worn(look, type));
    return !cloth || ClothDAO::IsBasicCloth(*cloth);
}

TEST_SUITE("looks") {
    TEST_CASE("a new look wears nothing and has a piece for each place") {
        DAOExcel::loadGame({});
        Engine::savegame = 7;
        const AvatarData look;
        REQUIRE(look.pieces.size() == 17);
        for (std::size_t i = 0; i < 17; ++i) {
            CHECK(look.pieces[i].Enum_type == std::int64_t(i));
            CHECK(look.pieces[i].Id_cloth == 0);
            CHECK(look.pieces[i].Id_savegame == 7);
        }
    }

    TEST_CASE("a look is stored, read again and copied") {
        DAOExcel::loadGame({});
        AvatarData look = AvatarData::CreateRandom(ESex::Female, false);
        AvataDataDAO::SaveAvatar(&look, 3);
        AvataDataDAO::SaveAvatar(&look, 3);  // the second save uses the same rows
        const AvatarData again(DAOExcel::Avatar_piece->fillById_vidstar(3), ESex::Female);
        AvatarData copy = again.GetCopy();
        for (std::size_t i = 0; i < 17; ++i) {
            CHECK(again.pieces[i].Id_cloth == look.pieces[i].Id_cloth);
            CHECK(again.pieces[i].Color_1 == look.pieces[i].Color_1);
            CHECK(again.pieces[i].Id != 0);
            CHECK(copy.pieces[i].Id == 0);
            CHECK(copy.pieces[i].Id_cloth == look.pieces[i].Id_cloth);
        }
        again.pieces[0].Save();  // this piece has a row already
        CHECK(DAOExcel::Avatar_piece->size() == 17);
    }

    TEST_CASE("stepping through the wardrobe goes round and skips what isn't there") {
        DAOExcel::loadGame({});
        AvatarData look;
        for (const ClothType type : {torso, legs, shoes, hair}) {
            look.SetPiece(type, 1);
            const std::int64_t first = Worn(look, type);
            REQUIRE(first != 0);
            for (const auto step :
                 {&AvatarData::ChangePiece, &AvatarData::ChangeVariation, &AvatarData::ChangeColor}) {
                std::set<std::int64_t> seen;
                do {
                    seen.insert(Worn(look, type));
                    (look.*step)(type, 1);
                } while (!seen.contains(Worn(look, type)));
                const std::int64_t before = Worn(look, type);
                (look.*step)(type, 1);
                (look.*step)(type, -1);
                // One step forth and one back lead to the same model, maybe in another variation or colour.
                CHECK(ClothDAO::GetCloth(Worn(look, type))->Model == ClothDAO::GetCloth(before)->Model);
            }
        }
        look.SetVariation(torso, 12345);  // there is no such variation, so the lowest one is worn
        for (const Cloth_item* cloth : ClothDAO::GetCloth(torso))
            if (cloth->Sex == 0 && cloth->Model == look.GetPiece(torso)->Type)
                CHECK(cloth->Variation >= look.GetPiece(torso)->Variation);
    }

    TEST_CASE("undressed people keep hair and beard, and wear underwear") {
        DAOExcel::loadGame({});
        AvatarData look;
        for (const ClothType type : CustomizerDAO::ClothDataValuesHelper())
            AvatarData::SetRandomPiece(look, type, ClothDAO::GetCloth(type, 0));
        const std::int64_t hairBefore = Worn(look, hair), beardBefore = Worn(look, beard);
        look.Undress();
        CHECK(Worn(look, hair) == hairBefore);
        CHECK(Worn(look, beard) == beardBefore);
        for (const ClothType type : {hat, glasses, jacket, dress}) CHECK(Worn(look, type) == 0);
        for (const ClothType type : {torso, legs, shoes}) {
            CHECK(Worn(look, type) != 0);
            CHECK(IsEmpty(look, type));
        }
        look.ChangeSex();
        CHECK(look.sex == ESex::Female);
        for (const ClothType type : {torso, legs, shoes, eyes, mouth})
            CHECK(ClothDAO::GetCloth(Worn(look, type))->Sex == 1);
    }

    TEST_CASE("chance dresses everybody completely") {
        DAOExcel::loadGame({});
        platform::Random::Shared().Seed(5);
        int beards = 0, dresses = 0;
        for (int i = 0; i < 600; ++i) {
            const auto sex = ESex(i % 2);
            const bool isEditor = i % 3 == 0;
            const AvatarData look = AvatarData::CreateRandom(sex, isEditor);
            for (const ClothType type : {skin, eyes, eyebrows, mouth, hair, shoes}) {
                REQUIRE(Worn(look, type) != 0);
                CHECK(ClothDAO::GetCloth(Worn(look, type))->Sex == int(sex));
            }
            CHECK((Worn(look, torso) != 0) == (Worn(look, legs) != 0));
            CHECK(look.GetPiece(hair)->Color_1.find("hair") != std::string::npos);
            for (const ClothType type : {head, headset, hat}) CHECK(Worn(look, type) == 0);
            if (isEditor) {
                CHECK(Worn(look, torso) != 0);
                CHECK(Worn(look, dress) == 0);
                CHECK(Worn(look, jacket) == 0);
                for (const AvatarData::Piece& piece : look.pieces)
                    if (piece.Id_cloth)
                        CHECK(ClothDAO::GetCloth(piece.Id_cloth)->Is_in_character_creation == 1);
            }
            if (sex == ESex::Female) CHECK(Worn(look, beard) == 0);
            beards += Worn(look, beard) != 0;
            dresses += Worn(look, torso) == 0;
        }
        CHECK(dresses > 10);
        CHECK(dresses < 80);
        CHECK(beards > 0);
        CHECK(beards < 300);  // 300 of the people are men
    }

    TEST_CASE("two are doubles at first sight by skin and hair, or by the very same top") {
        DAOExcel::loadGame({});
        const auto person = [](std::int64_t tone, const char* hairColor, std::int64_t top) {
            AvatarData look;
            look.ChangeSex(ESex::Female);
            for (const auto& [type, id] : {std::pair(skin, tone), std::pair(torso, top)})
                look.SetClothToPiece(type, ClothDAO::GetCloth(id));
            look.GetPiece(hair)->Color_1 = hairColor;
            return look;
        };
        constexpr std::int64_t tan = 2814, brown = 2815, pale = 564, tie = 3568, dots = 3055;
        const AvatarData star = person(tan, "color_brown_hair", tie);
        CHECK(person(brown, "color_brown_chocolat_hair", dots).IsDoubleOf(star));
        CHECK(person(pale, "color_red_hair", tie).IsDoubleOf(star));
        CHECK_FALSE(person(pale, "color_brown_hair", dots).IsDoubleOf(star));
        CHECK_FALSE(person(tan, "color_gray_hair", dots).IsDoubleOf(star));
    }

    TEST_CASE("dress codes count garments by colour and style") {
        DAOExcel::loadGame({});
        AvatarData look;
        const auto wear = [&](ClothType type, std::string_view family, std::string_view style) {
            for (const Cloth_item* cloth : ClothDAO::GetCloth(type, 0))
                if (ClothDAO::GetColor(cloth->Color_1)->Color_family == family &&
                    ClothDAO::GetColor(cloth->Color_2)->Color_family != family && cloth->Style_1 == style)
                    return look.SetClothToPiece(type, cloth);
            FAIL("no such garment");
        };
        look.SetClothToPiece(torso, nullptr);
        const std::int64_t blue = ClothDAO::GetColor("color_jeans_hex")->Id;
        wear(torso, "color_blue_hex", "Basic");
        wear(legs, "color_blue_hex", "Basic");
        CHECK(look.DoesPlayerSatisfiesDresscode(2, blue, 0));
        look.SetClothToPiece(eyes, ClothDAO::GetCloth(2301));  // blue eyes aren't a garment
        CHECK(look.GetPlayerDresscodeScore(2, blue, 0) == 50);
        CHECK_FALSE(look.DoesPlayerSatisfiesDresscode(3, blue, 0));
        CHECK(look.DoesPlayerSatisfiesDresscode(2, blue, int(ModaStyle::Basic)));
        CHECK(look.GetPlayerDresscodeScore(2, blue, int(ModaStyle::Basic)) == 100);
        CHECK_FALSE(look.DoesPlayerSatisfiesDresscode(1, blue, int(ModaStyle::Costume)));
        CHECK(look.DoesPlayerSatisfiesDresscode(0, blue, int(ModaStyle::Rock)));
        CHECK(look.GetPlayerDresscodeScore(0, blue, 0) == 100);

        // The trousers are dyed red.
        ClothDAO::AddPurchaseCloth(Worn(look, legs), "color_ruby_hex", "color_ruby_hex");
        CHECK_FALSE(look.DoesPlayerSatisfiesDresscode(2, blue, 0));
        CHECK(look.GetPlayerDresscodeScore(2, blue, 0) == 25);
    }

    TEST_CASE("colours and looks are read from their texts") {
        DAOExcel::loadGame({});
        const auto hex = [](std::string_view text) { return CustomizerDAO::hexToColor(text); };
        CHECK(hex("0") == platform::Colour{0, 0, 0, 1});
        CHECK(hex("") == platform::Colour{1, 1, 1, 1});
        CHECK(hex("#FFA0C0").g == doctest::Approx(.627f).epsilon(.001));
        CHECK(hex("FFA0C0A0").a == doctest::Approx(.627f).epsilon(.001));

        const AvatarData look =
            CustomizerDAO::ReadAvatar("0#694,44,744,54,68,71,86,90,91,102,104,120,123,144,157");
        CHECK(look.sex == ESex::Male);
        CHECK(Worn(look, hair) == 694);
        CHECK(Worn(look, eyes) == 123);
        CHECK(Worn(CustomizerDAO::ReadAvatar("1#"), hair) == 0);
        CHECK_THROWS(CustomizerDAO::ReadAvatar("nobody"));
    }

    TEST_CASE("a garment that no longer exists becomes the first of its kind") {
        DAOExcel::loadGame({});
        AvatarData look;
        look.GetPiece(torso)->Id_cloth = 99999999;
        std::string texture;
        CHECK_FALSE(look.GetGenericPartAndTexture(texture, torso).empty());
        CHECK(ClothDAO::GetCloth(Worn(look, torso)));
    }
}
