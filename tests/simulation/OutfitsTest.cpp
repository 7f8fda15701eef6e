// How outfits are put together and rated.
#include <doctest/doctest.h>

#include <algorithm>

#include "data/DAOExcel.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Moda_brand.h"
#include "data/tables/Moda_seasons_data.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Vidstar.h"
#include "services/texts/LocaleManager.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaPhotoPlane.h"
#include "simulation/shops/fashion/ModaSeason.h"
#include "simulation/shops/fashion/ModaSetCreatorDAO.h"
#include "simulation/shops/fashion/ModaStyle.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/simulation/LivingHouse.h"

TEST_SUITE_BEGIN("outfits");

TEST_CASE(
    "an outfit by chance can be worn, is in its brand's style, and has a name and three stars or more") {
    LivingHouse house(ChannelType::Moda);
    constexpr struct {
        float day;
        std::string_view name, opposite;
    } seasons[] = {{5, "Winter", "Summer"}, {100, "MidSeason", ""}, {190, "Summer", "Winter"}};
    for (int i = 0; i < 270; ++i) {
        const auto& season = seasons[i / 90];
        house.engine().current_day = season.day;
        const auto brand = DAO::DAOExcel::Moda_brand->getByid(i % 9);
        const ModaStyle wished = ClothDAO::GetclothStyleRandom();
        const DAO::Moda_set& set = *ModaSetCreatorDAO::CreateRandomSet(wished, i % 9, 0);
        INFO(set.Name, " ", set.Identificador_unico);
        CHECK(ModaLibraryDAO::GetModaSetForId(set.Id) == &set);
        CHECK((set.Valoracion >= 3 && set.Valoracion <= 5));
        CHECK(set.Name.find_first_of("[_@") == std::string::npos);
        CHECK(set.Photo_Plane == int(ModaPhotoPlane::Full));
        int tops = 0;
        for (const DAO::Cloth_item* cloth : ModaLibraryDAO::GetUsedClothsFromSet(&set)) {
            CHECK(cloth->Sex == house.engine().vidstar->data->Sex);
            const bool isTop = cloth->Type == int(ClothType::torso) || cloth->Type == int(ClothType::dress);
            tops += isTop;
            CHECK((isTop ? cloth->Season == season.name : cloth->Season != season.opposite));
        }
        CHECK(tops == 1);
        const auto isItsStyle = [&](const std::string& name) {
            return int(ModaLibraryDAO::GetStyleByName(name)) == set.Id_style1;
        };
        CHECK((brand ? set.Id_brand == brand->Id && (isItsStyle(brand->Style_1) || isItsStyle(brand->Style_2))
                     : set.Id_style1 == int(wished)));
    }
}

TEST_CASE("the weightiest garment gives an outfit its style, in whichever order they were chosen") {
    LivingHouse house(ChannelType::Moda);
    const auto first = [](ClothType place, ModaStyle style) {
        const ClothDAO::Clothes all = ClothDAO::GetCloth(place, 0);
        return *std::ranges::find(all, style, [](auto* cloth) { return ClothDAO::GetClothStyle1(*cloth); });
    };
    const auto *hat = first(ClothType::hat, ModaStyle::Boho),
               *shirt = first(ClothType::torso, ModaStyle::Rock);
    const std::int64_t player = house.engine().vidstar->GetID();
    const DAO::Moda_set &one = *ModaSetCreatorDAO::CreateModaSet(player, "One", {hat, shirt}, nullptr),
                        &other = *ModaSetCreatorDAO::CreateModaSet(player, "Other", {shirt, hat}, nullptr);
    CHECK(one.Id_style1 == int(ModaStyle::Rock));
    CHECK(one.Id_style2 == int(ModaStyle::Boho));
    CHECK(one.Photo_Plane == int(ModaPhotoPlane::Top));
    CHECK(one.User_created == 1);
    CHECK(one.Identificador_unico == other.Identificador_unico);
}

TEST_CASE("outfits come into fashion with their season, and those for none stay as they are") {
    LivingHouse house(ChannelType::Moda);
    const float today = house.engine().current_day;
    const DAO::Moda_seasons_data& month = *ModaLibraryDAO::GetSeasonData();
    const auto make = [&](ModaSeason season) {
        DAO::Moda_set& set = *ModaSetCreatorDAO::CreateRandomSet(ModaStyle::Basic, 0, 0);
        set.Id_season1 = int(season);
        set.Launch_date = today - 1;
        set.Trending_current = 50;
        set.Trending_grow = 10;
        set.Trending_date_change = 5;
        return &set;
    };
    const DAO::Moda_set *winter = make(ModaSeason::Winter), *summer = make(ModaSeason::Summer),
                        *always = make(ModaSeason::None);
    REQUIRE(month.Winter_trend > month.Summer_trend);
    CHECK(ModaLibraryDAO::GetCurrentTrendingImage(*winter, today) == 1);
    CHECK(ModaLibraryDAO::GetCurrentTrendingImage(*always, today) == 0);
    platform::Routines().Start(ModaLibraryDAO::Update(today));
    CHECK(winter->Trending_current == doctest::Approx(50 + float(month.Winter_trend) / 10));
    CHECK(summer->Trending_current == doctest::Approx(50 + float(month.Summer_trend) / 10));
    CHECK(always->Trending_current == 50);
}

TEST_CASE("no two garments that one can buy have the same name") {
    LivingHouse house(ChannelType::Moda);
    std::map<std::pair<std::int64_t, std::string>, std::int64_t> known;
    for (const DAO::Cloth_item* cloth : ClothDAO::GetAll()) {
        if (cloth->Price <= 0) continue;
        const auto [same, isNew] =
            known.emplace(std::pair(cloth->Sex, LocaleManager::getLiteral(cloth->Title)), cloth->Id);
        CHECK_MESSAGE(isNew, same->first.second, " is the name of ", same->second, " and ", cloth->Id);
    }
}

TEST_CASE("an outfit of one garment is by its brand, whatever the hair") {
    const LivingHouse house(ChannelType::Moda);
    const auto first = [](ClothType type) {
        return *std::ranges::find_if(ClothDAO::GetAll(), [type](const DAO::Cloth_item* cloth) {
            return ClothType(cloth->Type) == type && !ClothDAO::IsBasicCloth(*cloth);
        });
    };
    DAO::Moda_set outfit;
    outfit.Id_cloth1 = first(ClothType::hair)->Id;
    outfit.Id_cloth2 = first(ClothType::dress)->Id;
    int garments = 0;
    const auto brand = ModaLibraryDAO::GetEndorsedBrandFromSet(&outfit, garments);
    REQUIRE(brand);
    CHECK(brand->Id == first(ClothType::dress)->Brand);
    CHECK(garments == 1);
}

TEST_CASE("what has no colour isn't white, and what has no brand says so") {
    LivingHouse house(ChannelType::Moda);
    CHECK(ModaLibraryDAO::AreColorsFromSameFamily("color_white_hex", "color_white_hex"));
    CHECK_FALSE(ModaLibraryDAO::AreColorsFromSameFamily("", "color_white_hex"));
    CHECK(ModaLibraryDAO::AreColorsFromSameFamily("", ""));
    CHECK(CompanyDAO::GetCompanyImage(nullptr));
}

TEST_SUITE_END();
