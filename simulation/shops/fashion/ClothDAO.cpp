// The catalogue of clothes. Colours and the player's wardrobe are in Wardrobe.cpp.
#include "simulation/shops/fashion/ClothDAO.h"

#include <cmath>

#include "characters/avatar/AvatarData.h"
#include "data/DAOExcel.h"
#include "data/Derived.h"
#include "data/tables/Avatar_piece.h"
#include "data/tables/Cloth_color.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Moda_seasons_data.h"
#include "platform/core/Log.h"
#include "platform/core/Random.h"
#include "platform/render/Picture.h"
#include "services/seasons/SeasonCustomizer.h"
#include "services/utilities/EnumUtil.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaSeason.h"
#include "simulation/shops/fashion/ModaStyle.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::Cloth_item;
using DAO::DAOExcel;

namespace {

struct Catalogue {
    ClothDAO::Clothes all;
    std::map<ClothType, ClothDAO::Clothes> byType;
};

const Catalogue& GetCatalogue() {
    static DAO::Derived<Catalogue> catalogue;
    return catalogue.Get(*DAOExcel::Cloth_item, [] {
        Catalogue made;
        for (const Cloth_item* cloth : DAOExcel::Cloth_item->fill()) made.all.push_back(cloth);
        const auto place = [](const Cloth_item& cloth) {
            return std::tuple(cloth.Type, cloth.Order == 0, cloth.Order, std::int64_t(cloth.Id));
        };
        std::ranges::sort(made.all, [&](auto* a, auto* b) { return place(*a) < place(*b); });
        for (const Cloth_item* cloth : made.all) made.byType[ClothType(cloth->Type)].push_back(cloth);
        return made;
    });
}

template <class Test>
ClothDAO::Clothes Those(const ClothDAO::Clothes& from, Test&& test) {
    ClothDAO::Clothes chosen;
    std::ranges::copy_if(from, std::back_inserter(chosen), [&](auto* cloth) { return test(*cloth); });
    return chosen;
}

// The clothes that pass the test, or all of them if none does.
template <class Test>
ClothDAO::Clothes Preferably(ClothDAO::Clothes from, Test&& test) {
    ClothDAO::Clothes chosen = Those(from, test);
    return chosen.empty() ? from : chosen;
}

// Looks for clothes of this style and these colours. If fewer than `min` fit, asks for less and less, and in
// the end takes all clothes.
ClothDAO::Clothes ChooseByTaste(const ClothDAO::Clothes& all, ModaStyle style, const ClothDAO::Colors& colors,
                                std::size_t min) {
    const std::string_view styleName = platform::NameOf(style);
    std::vector<std::string> families;
    for (const std::string& color : colors) families.push_back(ClothDAO::GetColor(color)->Color_family);
    const auto isIn = [](const std::vector<std::string>& list, const std::string& text) {
        return std::ranges::find(list, text) != list.end();
    };
    const auto hasStyle = [&](const Cloth_item& cloth) { return cloth.Style_1 == styleName; };
    const auto hasColor = [&](const Cloth_item& cloth) { return isIn(colors, cloth.Color_1); };
    const auto hasFamily = [&](const Cloth_item& cloth) {
        return isIn(families, ClothDAO::GetColor(cloth.Color_1)->Color_family);
    };
    const std::pair<const char*, std::function<bool(const Cloth_item&)>> wishes[] = {
        {"style and colour", [&](auto& cloth) { return hasStyle(cloth) && hasColor(cloth); }},
        {"style and family of colours", [&](auto& cloth) { return hasStyle(cloth) && hasFamily(cloth); }},
        {"colour", hasColor},
        {"family of colours", hasFamily},
        {"style", hasStyle},
    };
    for (const auto& [name, wish] : wishes)
        if (ClothDAO::Clothes found = Those(all, wish); !found.empty() && found.size() >= min) {
            platform::LogInfo("Clothes for ", styleName, ": ", found.size(), " by ", name);
            return found;
        }
    platform::LogInfo("Clothes for ", styleName, ": any of ", all.size());
    return all;
}

ClothDAO::Clothes CandidatesFor(std::initializer_list<ClothType> types, ModaStyle style, int sex) {
    ClothDAO::Clothes all;
    for (const ClothType type : types) {
        const ClothDAO::Clothes some = Those(ClothDAO::GetCloth(type, sex), [&](const Cloth_item& cloth) {
            return style == ModaStyle::Costume || cloth.Style_1 != "Costume";
        });
        all.insert(all.end(), some.begin(), some.end());
    }
    return all;
}

}  // namespace

const ClothDAO::Clothes& ClothDAO::GetAll() {
    return GetCatalogue().all;
}
const std::map<ClothType, ClothDAO::Clothes>& ClothDAO::dClothItems() {
    return GetCatalogue().byType;
}
ClothDAO::Cloth ClothDAO::GetCloth(std::int64_t id) {
    return DAOExcel::Cloth_item->getByid(id);
}
const ClothDAO::Clothes& ClothDAO::GetCloth(ClothType type) {
    static const Clothes none;
    const auto found = dClothItems().find(type);
    return found == dClothItems().end() ? none : found->second;
}
ClothDAO::Clothes ClothDAO::GetCloth(ClothType type, int sex, bool onlyEditor) {
    return Those(GetCloth(type), [&](const Cloth_item& cloth) {
        return cloth.Sex == sex && !IsBasicCloth(cloth) &&
               (!onlyEditor || cloth.Is_in_character_creation == 1);
    });
}
ClothDAO::Clothes ClothDAO::GetClothByDresscode(ClothType type, int dresscode, int sex) {
    if (dresscode == 0) return GetCloth(type, sex);
    return Preferably(GetCloth(type, sex), [&](auto& cloth) { return cloth.Dresscode == dresscode; });
}
ClothDAO::Clothes ClothDAO::GetClothByStyle(ClothType type, int style, std::int64_t color, int sex) {
    const Clothes all = GetCloth(type, sex);
    if (style == int(ModaStyle::None)) return all;
    const Clothes ofStyle =
        Those(all, [&](auto& cloth) { return cloth.Style_1 == platform::NameOf(ModaStyle(style)); });
    if (ofStyle.empty()) return all;
    const Color wanted = DAOExcel::Cloth_color->getByid(color);
    return wanted ? Preferably(ofStyle, [&](auto& cloth) { return cloth.Color_1 == wanted->Name; }) : ofStyle;
}
ClothDAO::Clothes ClothDAO::GetClothNoColor(ClothType type, int inCharacterCreation, int sex) {
    std::set<std::pair<std::int64_t, std::int64_t>> seen;
    return Those(GetCloth(type), [&](const Cloth_item& cloth) {
        return cloth.Is_in_character_creation == inCharacterCreation && cloth.Sex == sex &&
               seen.emplace(cloth.Model, cloth.Variation).second;
    });
}
ClothDAO::Clothes ClothDAO::GetAllWithLocation(int location, int sex) {
    return Those(GetAll(), [&](auto& cloth) { return cloth.Buy_location == location && cloth.Sex == sex; });
}
ClothDAO::Clothes ClothDAO::GetStoreClothes(std::int64_t level) {
    const int sex = int(Engine::Get()->vidstar->avatar->sex),
              season = int(SeasonCustomizer::GetCurrentSeason());
    return Those(GetAll(), [&](auto& cloth) {
        return cloth.Price > 0 && cloth.Sex == sex && cloth.Level > 0 && cloth.Level <= level &&
               (cloth.Real_world_events == 0 || cloth.Real_world_events == season);
    });
}
ClothDAO::Clothes ClothDAO::GetSomeTorso(ModaStyle style, ModaSeason, const Colors& colors, int sex,
                                         int min) {
    using enum ClothType;
    return ChooseByTaste(CandidatesFor({torso, dress, jacket}, style, sex), style, colors, std::size_t(min));
}
ClothDAO::Clothes ClothDAO::GetSomeCloth(ClothType type, ModaStyle style, ModaSeason, const Colors& colors,
                                         int sex, int min) {
    return ChooseByTaste(CandidatesFor({type}, style, sex), style, colors, std::size_t(min));
}

ClothDAO::Cloth ClothDAO::GetBasicCloth(ClothType type, int sex) {
    for (const Cloth_item* cloth : GetCloth(type))
        if (cloth->Sex == sex && IsBasicCloth(*cloth)) return cloth;
    return nullptr;
}
ClothDAO::Clothes ClothDAO::GetBasicClothAll(int sex) {
    Clothes all;
    for (const ClothType type : EnumUtil::GetValues<ClothType>())
        if (const Cloth cloth = GetBasicCloth(type, sex)) all.push_back(cloth);
    return all;
}
bool ClothDAO::IsBasicCloth(const Cloth_item& cloth) {
    return cloth.Title.find("empty") != std::string::npos;
}

ClothDAO::Cloth ClothDAO::GetClothByPiece(const DAO::Avatar_piece& piece, int) {
    return piece.Id_cloth > 0 ? GetCloth(piece.Id_cloth) : nullptr;
}
bool ClothDAO::IsGarment(const Cloth_item& cloth) {
    using enum ClothType;
    constexpr std::array ofTheBody{mouth, hair, eyes, eyebrows, skin, beard};
    return std::ranges::count(ofTheBody, ClothType(cloth.Type)) == 0;
}
ClothDAO::Clothes ClothDAO::GetClothEquipped(const VidstarController& vidstar) {
    Clothes worn;
    if (!vidstar.avatar) return worn;
    for (const AvatarData::Piece& piece : vidstar.avatar->pieces)
        if (const Cloth cloth = GetCloth(piece.Id_cloth)) worn.push_back(cloth);
    return worn;
}
ModaSeason ClothDAO::GetClothSeason(const Cloth_item& cloth) {
    return platform::FromName<ModaSeason>(cloth.Season).value_or(ModaSeason::None);
}
ModaStyle ClothDAO::GetClothStyle1(const Cloth_item& cloth) {
    return platform::FromName<ModaStyle>(cloth.Style_1).value_or(ModaStyle::None);
}
ModaStyle ClothDAO::GetclothStyleRandom() {
    const auto& styles = EnumUtil::GetValues<ModaStyle>();  // the last one is None, which isn't a style
    return styles[platform::Random::Shared().Index(styles.size() - 1)];
}

float ClothDAO::GetClothPrice(const Cloth_item& cloth) {
    float price = cloth.Price;
    const auto month = ModaLibraryDAO::GetSeasonData();
    if (!month || Engine::GetChannelType() != ChannelType::Moda) return price;
    const ModaSeason season = GetClothSeason(cloth);
    if (season == ModaSeason::Winter) price *= float(month->Winter_price) / 100;
    if (season == ModaSeason::MidSeason) price *= float(month->Midseason_price) / 100;
    if (season == ModaSeason::Summer) price *= float(month->Summer_price) / 100;
    return std::round(price * 100) / 100;  // whole cents
}
