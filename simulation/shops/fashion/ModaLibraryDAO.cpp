#include "simulation/shops/fashion/ModaLibraryDAO.h"

#include <cmath>

#include "data/DAOExcel.h"
#include "data/WhenAnotherGameBegins.h"
#include "data/tables/Cloth_color.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Game_balance_narrativa.h"
#include "data/tables/Moda_adeq_color.h"
#include "data/tables/Moda_adeq_makeup.h"
#include "data/tables/Moda_adeq_set_atrezzo.h"
#include "data/tables/Moda_adeq_style.h"
#include "data/tables/Moda_brand.h"
#include "data/tables/Moda_makeup_data.h"
#include "data/tables/Moda_seasons_data.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Moda_set_owned.h"
#include "data/tables/Moda_shop_data.h"
#include "data/tables/Moda_shop_owned.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Text.h"
#include "platform/render/Picture.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/AssetsLoader.h"
#include "services/utilities/EnumUtil.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/channel/CommentHintType.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/shops/Popularity.h"
#include "simulation/shops/Shelf.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/shops/fashion/ModaSeason.h"
#include "simulation/shops/fashion/ModaSetCreatorDAO.h"
#include "simulation/shops/fashion/ModaSetOwnedDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/shops/fashion/ModaStyle.h"
#include "simulation/shops/fashion/WorkshopJobs.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::DAOExcel;
using DAO::Moda_set;
using OnShelf =
    Shelf<DAO::Moda_set_owned, &DAO::Moda_set_owned::Id_set, &DAO::Moda_set_owned::Purchase_state>;
using platform::Lower;
using platform::NameOf;

DAO::Link<const DAO::Cloth_color> ModaLibraryDAO::COLOR_NONE;

void ModaLibraryDAO::Init() {
    COLOR_NONE = DAOExcel::Cloth_color->getByid(120);
    if (Engine::GetChannelType() == ChannelType::Moda && DAOExcel::Moda_shop_owned->fill().empty())
        ModaShopDAO::createLibrary();
    WorkshopJobs::FinishAll();
    ModaSetCreatorDAO::ShowWhatWasMade();
}
void ModaLibraryDAO::createLibrary(Engine& engine) {
    const auto& values = *DAOExcel::Game_balance_narrativa;
    const std::array firstOutfits{
        std::array{values.Casa1_IdConjuntoTutorial_1, values.Casa1_IdConjuntoTutorial_2,
                   values.Casa1_IdConjuntoTutorial_3},
        std::array{values.Casa1_IdConjuntoTutorial_1_woman, values.Casa1_IdConjuntoTutorial_2_woman,
                   values.Casa1_IdConjuntoTutorial_3_woman}};
    for (const auto& garment : firstOutfits[engine.vidstar->data->Sex != 0])
        ClothDAO::AddPurchaseCloth(garment->Value);
    ModaShopDAO::createLibrary();
}
// How strongly the current month favours the outfit's season. Without a season it is 0, and the outfit's
// popularity never changes.
static float SeasonsPull(const Moda_set& set) {
    const auto month = ModaLibraryDAO::GetSeasonData();
    switch (ModaSeason(set.Id_season1)) {
        case ModaSeason::Winter:
            return month ? float(month->Winter_trend) / 100 : 1;
        case ModaSeason::MidSeason:
            return month ? float(month->Midseason_trend) / 100 : 1;
        case ModaSeason::Summer:
            return month ? float(month->Summer_trend) / 100 : 1;
        default:
            return 0;
    }
}
platform::Routine ModaLibraryDAO::Update(float current_date) {
    Popularity::Update(DAOExcel::Moda_set->fill(), current_date, SeasonsPull);
    co_return;
}

// ---- Outfits.

ModaLibraryDAO::Set ModaLibraryDAO::GetModaSetForId(std::int64_t id) {
    return DAOExcel::Moda_set->getByid(id);
}
ModaLibraryDAO::Sets ModaLibraryDAO::GetOwnedSets(int start, int limit, std::int64_t style) {
    Sets sets;
    for (const DAO::Moda_set_owned* owned : OnShelf::OnShow())
        if (const Set set = GetModaSetForId(owned->Id_set); set && (style < 0 || set->Id_style1 == style))
            sets.push_back(set);
    if (limit <= 0) return sets;
    sets.erase(sets.begin(), sets.begin() + std::clamp(start, 0, int(sets.size())));
    if (limit < int(sets.size())) sets.resize(std::size_t(limit));
    return sets;
}
ModaLibraryDAO::Sets ModaLibraryDAO::GetOwnedSetsNotComposed(int limit, std::int64_t style) {
    Sets sets = GetOwnedSets(0, -1, style);
    std::erase_if(sets, [](const Moda_set* set) { return set->User_created != 0; });
    if (limit > 0 && limit < int(sets.size())) sets.resize(std::size_t(limit));
    return sets;
}
ModaLibraryDAO::Sets ModaLibraryDAO::GetAllSetsCreatedByPlayer() {
    Sets sets;
    for (Moda_set* set : DAOExcel::Moda_set->fill())
        if (set->User_created == 1 && !set->Name.empty()) sets.push_back(set);
    return sets;
}
ModaLibraryDAO::Clothes ModaLibraryDAO::GetUsedClothsFromSet(const Moda_set* set) {
    Clothes clothes;
    if (!set) return clothes;
    for (const std::int64_t id : {set->Id_cloth1, set->Id_cloth2, set->Id_cloth3, set->Id_cloth4,
                                  set->Id_cloth5, set->Id_cloth6, set->Id_cloth7, set->Id_cloth8})
        if (const ClothDAO::Cloth cloth = id != 0 ? ClothDAO::GetCloth(id) : nullptr)
            clothes.push_back(cloth);
    return clothes;
}
int ModaLibraryDAO::GetNumClothsFromSet(const Moda_set* set) {
    return int(std::ranges::count_if(GetUsedClothsFromSet(set), [](const DAO::Cloth_item* cloth) {
        return cloth->Type != std::int64_t(ClothType::hair) && cloth->Type != std::int64_t(ClothType::beard);
    }));
}
int ModaLibraryDAO::GetModifiedClothsFromSet(const Moda_set* set) {
    return int(std::ranges::count_if(GetUsedClothsFromSet(set), [](const DAO::Cloth_item* cloth) {
        return ClothDAO::GetColor1_Owned(*cloth) != cloth->Color_1 ||
               ClothDAO::GetColor2_Owned(*cloth) != cloth->Color_2;
    }));
}
DAO::Link<const DAO::Moda_brand> ModaLibraryDAO::GetEndorsedBrandFromSet(const Moda_set* set, int& count) {
    std::map<std::int64_t, int> clothesOf;
    for (const DAO::Cloth_item* cloth : GetUsedClothsFromSet(set))
        if (cloth->Brand > 0) ++clothesOf[cloth->Brand];  // hair and beard have none
    const auto most = std::ranges::max_element(clothesOf, {}, [](auto& brand) { return brand.second; });
    count = most != clothesOf.end() ? most->second : 0;
    return most != clothesOf.end() ? DAOExcel::Moda_brand->getByid(most->first) : nullptr;
}
ModaLibraryDAO::Set ModaLibraryDAO::GetModaSetByUniqueIdentifier(std::string_view identifier) {
    for (Moda_set* set : DAOExcel::Moda_set->fill())
        if (set->Identificador_unico == identifier && !set->Name.empty()) return set;
    return nullptr;
}
PuchaseState ModaLibraryDAO::GetModaShopItemOwnedState(std::int64_t id) {
    const auto owned = DAOExcel::Moda_shop_owned->getById_item(id);
    return owned ? PuchaseState(owned->Purchase_state) : PuchaseState::NotOwned;
}
void ModaLibraryDAO::RemoveModaSet(std::int64_t id) {
    OnShelf::Remove(id);
}
float ModaLibraryDAO::GetCurrentTrending(const Moda_set& set) {
    const float pull = ModaSeason(set.Id_season1) == ModaSeason::None ? 1 : SeasonsPull(set);
    return std::clamp(set.Trending_current * pull, 0.f, 100.f);
}
int ModaLibraryDAO::GetCurrentTrendingImage(const Moda_set& set, float day) {
    return Popularity::Direction(set, day, SeasonsPull(set));
}
int ModaLibraryDAO::GetNumStarsRating(std::int64_t rating) {
    return std::max(1, int(rating));
}
ModaLibraryDAO::Sprite ModaLibraryDAO::GetSpecialModaImage(const Moda_set& set) {
    return AssetsLoader::Instance()
        .GetImage("CaratulaGen/Backgrounds/Moda/SpecialOutfitPortrait/Style_background_" +
                  Lower(NameOf(ModaStyle(set.Id_style1))) + "_mission")
        .sprite;
}
bool ModaLibraryDAO::sendCompanyPresentModaSet(std::int64_t idCompany) {
    if (const std::string full = ModaSetOwnedDAO::HowToMakeRoom(); !full.empty()) {
        Ui::ShowAlertUnlessPopup(full);
        return false;
    }
    const Set present = ModaSetCreatorDAO::CreateRandomSet(ClothDAO::GetclothStyleRandom(), idCompany, 0);
    if (!present) return false;
    CompanyDAO::CollectCompanyPresent(idCompany);
    Engine::Get()->CompanyModaPresent(*present);
    return true;
}

// ---- Seasons.

DAO::Link<const DAO::Moda_seasons_data> ModaLibraryDAO::GetSeasonData() {
    const auto rows = DAOExcel::Moda_seasons_data->fill();
    const auto engine = Engine::Get();
    if (rows.empty() || !engine) return nullptr;
    std::size_t month = std::size_t(LocaleManager::getDateTime(engine->current_day).Month);
    while (month > rows.size()) month -= rows.size();
    return DAOExcel::Moda_seasons_data->getByMonth(std::int64_t(month));
}
ModaSeason ModaLibraryDAO::GetSeason() {
    const auto data = GetSeasonData();
    return data ? getSeasonByString(data->Season) : ModaSeason::None;
}
ModaSeason ModaLibraryDAO::getSeasonByString(std::string_view text) {
    for (const ModaSeason season : {ModaSeason::Winter, ModaSeason::MidSeason, ModaSeason::Summer})
        if (Lower(text) == Lower(NameOf(season))) return season;
    return ModaSeason::None;
}
std::string ModaLibraryDAO::getSeasonName(ModaSeason season) {
    return LocaleManager::getLiteral("_moda_season_" + Lower(NameOf(season)));
}
// Nobody says "mid-season" in a sentence, so its months belong to spring or fall.
std::string ModaLibraryDAO::GetSeasonInSentence(const DAO::Moda_seasons_data& month) {
    std::string season = Lower(month.Season);
    if (season == "midseason") season = month.Month < 7 ? "spring" : "autumn";
    return LocaleManager::getLiteral("season_in_sentence_" + season);
}
ModaLibraryDAO::Sprite ModaLibraryDAO::getSeasonIcon(ModaSeason season) {
    if (season == ModaSeason::None) return nullptr;
    return AssetsLoader::Instance().GetImage("GUI2.0/Moda/Seasons/Season_" + Lower(NameOf(season))).sprite;
}
ModaStyle ModaLibraryDAO::GetStyleByName(std::string_view text) {
    const std::string name = Lower(text);
    if (name == "psycho") return ModaStyle::Psychodelic;
    for (const ModaStyle style : EnumUtil::GetValues<ModaStyle>())
        if (name == Lower(NameOf(style))) return style;
    return ModaStyle::None;
}
std::string ModaLibraryDAO::GetStyleName(ModaStyle style) {
    return LocaleManager::getLiteral("_moda_style_" + Lower(NameOf(style)));
}
ModaLibraryDAO::Sprite ModaLibraryDAO::GetStyleIcon(ModaStyle style) {
    return AssetsLoader::Instance().GetImage("GUI2.0/Moda/Styles/Style_" + Lower(NameOf(style))).sprite;
}

// ---- Makeup and backdrops.

ModaLibraryDAO::Makeups ModaLibraryDAO::GetAllMakeups() {
    const auto makeups = DAOExcel::Moda_makeup_data->fill();
    return {makeups.begin(), makeups.end()};
}
ModaLibraryDAO::Makeups ModaLibraryDAO::GetUnlokedMakeups() {
    const int level = ModaShopDAO::GetWorkshopLevel(ModaShopDAO::WorkshopType::makeup);
    Makeups makeups = GetAllMakeups();
    std::erase_if(makeups, [&](const DAO::Moda_makeup_data* makeup) {
        const auto needs = ModaShopDAO::GetProductByName(makeup->Workshop_req);
        return !needs || needs->Product_level > level;
    });
    return makeups;
}
ModaLibraryDAO::Makeup ModaLibraryDAO::GetModaMakeupForId(std::int64_t id) {
    return DAOExcel::Moda_makeup_data->getByid(id);
}
ModaLibraryDAO::Makeup ModaLibraryDAO::GetModaMakeupByName(std::string_view name) {
    return DAOExcel::Moda_makeup_data->getByMakeup(name);
}
ModaLibraryDAO::Makeup ModaLibraryDAO::GetMakeupIfOwned(std::int64_t id) {
    const Makeups there = GetUnlokedMakeups();
    const auto found = std::ranges::find(there, id, [](auto* makeup) { return std::int64_t(makeup->Id); });
    return found != there.end() ? *found : nullptr;
}
ModaLibraryDAO::Sprite ModaLibraryDAO::GetMakeupImage(const DAO::Moda_makeup_data& makeup) {
    return AssetsLoader::Instance().GetImage("GUI2.0/Moda/Makeup/Makeup_" + makeup.Makeup).sprite;
}
ModaLibraryDAO::Product ModaLibraryDAO::GetAtrezzo(std::int64_t id) {
    return ModaShopDAO::GetProductById(id);
}
ModaLibraryDAO::Products ModaLibraryDAO::GetAllAtrezzos() {
    Products backdrops = ModaShopDAO::GetAllProducts();
    std::erase_if(backdrops,
                  [](auto* product) { return product->Type != NameOf(ModaShopDAO::ShopType::chroma); });
    return backdrops;
}
ModaLibraryDAO::Products ModaLibraryDAO::GetAllAtrezzosByHouse() {
    const auto engine = Engine::Get();
    Products backdrops = GetAllAtrezzos();
    std::erase_if(backdrops,
                  [&](auto* product) { return engine && product->House_req > engine->current_house; });
    return backdrops;
}
ModaLibraryDAO::Products ModaLibraryDAO::GetOwnedAtrezzos() {
    Products backdrops = GetAllAtrezzos();
    std::erase_if(backdrops, [](auto* product) {
        return GetModaShopItemOwnedState(std::int64_t(product->Id)) != PuchaseState::Purchased;
    });
    return backdrops;
}

// ---- Which colours, styles, makeup and backdrops go together.

// A missing colour matches only another missing colour.
bool ModaLibraryDAO::AreColorsFromSameFamily(std::string_view color1, std::string_view color2) {
    const auto familyOf = [](std::string_view name) {
        const ClothDAO::Color color = name.empty() ? nullptr : DAOExcel::Cloth_color->getByName(name);
        return color ? std::string_view(color->Color_family) : std::string_view();
    };
    return familyOf(color1) == familyOf(color2);
}
// Finds the row that names both `one` and `other`, in either order.
template <class Row>
static DAO::Link<const Row> FindPair(const DAO::Store<Row>& table, std::string Row::* first,
                                     std::string Row::* second, std::string_view one,
                                     std::string_view other) {
    for (const Row* row : table.fill())
        if ((row->*first == one && row->*second == other) || (row->*first == other && row->*second == one))
            return row;
    return nullptr;
}
DAO::Link<const DAO::Moda_adeq_color> ModaLibraryDAO::GetcolorAdequation(const DAO::Cloth_color& color1,
                                                                         const DAO::Cloth_color& color2) {
    return FindPair<DAO::Moda_adeq_color>(*DAOExcel::Moda_adeq_color, &DAO::Moda_adeq_color::Color_main,
                                          &DAO::Moda_adeq_color::Color_secondary, color1.Color_family,
                                          color2.Color_family);
}
DAO::Link<const DAO::Moda_adeq_style> ModaLibraryDAO::GetStyleAdequation(ModaStyle style1, ModaStyle style2) {
    return FindPair<DAO::Moda_adeq_style>(*DAOExcel::Moda_adeq_style, &DAO::Moda_adeq_style::Style_1,
                                          &DAO::Moda_adeq_style::Style_2, NameOf(style1), NameOf(style2));
}
DAO::Link<const DAO::Moda_adeq_makeup> ModaLibraryDAO::GetMakeupAdequation(std::int64_t makeup) {
    const Makeup row = GetModaMakeupForId(makeup);
    return row ? DAOExcel::Moda_adeq_makeup->getByMakeup(row->Makeup) : nullptr;
}
std::int64_t ModaLibraryDAO::GetStyleAtrezzoAdecuation(ModaStyle style, std::string_view product) {
    const auto row = DAOExcel::Moda_adeq_set_atrezzo->getByAtrezzo(product);
    if (!row) return 0;
    switch (style) {
        case ModaStyle::None:
            return row->None;
        case ModaStyle::Basic:
            return row->Basic;
        case ModaStyle::Formal:
            return row->Formal;
        case ModaStyle::Boho:
            return row->Boho;
        case ModaStyle::Rock:
            return row->Rock;
        case ModaStyle::Sporty:
            return row->Sporty;
        case ModaStyle::Psychodelic:
            return row->Psychodelic;
        case ModaStyle::Costume:
            return row->Costume;
    }
    return 0;
}

// ---- Hints about the styles that suit a makeup. Each is saved by its place in the makeup's row.

static std::vector<ModaStyle> StylesOf(const DAO::Moda_adeq_makeup& row) {
    std::vector<ModaStyle> styles;
    for (const std::string* style : {&row.Style_1, &row.Style_2, &row.Style_3})
        styles.push_back(ModaLibraryDAO::GetStyleByName(*style));
    return styles;
}
static bool IsLearnt(const DAO::Moda_adeq_makeup& row, std::size_t place) {
    return ChannelDAO::existsHint(std::int64_t(row.Id), std::int64_t(place), int(CommentHintType::MakeUp));
}
std::optional<std::size_t> ModaLibraryDAO::AddMakeupHintByStyles(const DAO::Moda_makeup_data& makeup,
                                                                 ModaStyle style1, ModaStyle style2) {
    const auto row = GetMakeupAdequation(std::int64_t(makeup.Id));
    if (!row) return {};
    const std::vector<ModaStyle> styles = StylesOf(*row);
    for (std::size_t place = 0; place < styles.size(); ++place) {
        if (styles[place] == ModaStyle::None || (styles[place] != style1 && styles[place] != style2) ||
            IsLearnt(*row, place))
            continue;
        ChannelDAO::addHint(std::int64_t(row->Id), std::int64_t(place), int(CommentHintType::MakeUp));
        return place;
    }
    return {};
}
bool ModaLibraryDAO::CheckIfMakeUpHintsAreFullDiscovered(const DAO::Moda_makeup_data& makeup) {
    const auto row = GetMakeupAdequation(std::int64_t(makeup.Id));
    if (!row) return false;
    const std::vector<ModaStyle> styles = StylesOf(*row);
    for (std::size_t place = 0; place < styles.size(); ++place)
        if (styles[place] != ModaStyle::None && !IsLearnt(*row, place)) return false;
    return true;
}

static const DAO::WhenAnotherGameBegins forget([] { ModaLibraryDAO::COLOR_NONE = nullptr; });
