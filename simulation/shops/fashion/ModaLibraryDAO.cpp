#include "simulation/shops/fashion/ModaLibraryDAO.h"

#include "data/DAOExcel.h"
#include "data/tables/Cloth_color.h"
#include "data/tables/Moda_seasons_data.h"
#include "platform/core/Text.h"
#include "platform/core/Unbuilt.h"
#include "platform/render/Picture.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/AssetsLoader.h"
#include "services/utilities/EnumUtil.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ModaSeason.h"
#include "simulation/shops/fashion/ModaStyle.h"

using DAO::DAOExcel;
using platform::Lower;
using platform::NameOf;

DAO::Link<const DAO::Cloth_color> ModaLibraryDAO::COLOR_NONE;

void ModaLibraryDAO::Init() {
    COLOR_NONE = DAOExcel::Cloth_color->getByid(120);
}
platform::Routine ModaLibraryDAO::Update(float current_date, int day, std::int64_t savegame, float delta) {
    return UNBUILT;
}
ModaLibraryDAO::Set ModaLibraryDAO::GetModaSetForId(std::int64_t id) {
    return UNBUILT;
}
ModaLibraryDAO::Sets ModaLibraryDAO::GetOwnedSets(int start, int limit, std::int64_t style) {
    // Purchased ones, the newest row first, without lent ones that no story needs. -1: all.
    return UNBUILT;
}
ModaLibraryDAO::Sets ModaLibraryDAO::GetOwnedSetsNotComposed(int limit, std::int64_t style) {
    return UNBUILT;
}
ModaLibraryDAO::Sets ModaLibraryDAO::GetAllSetsCreatedByPlayer() {
    return UNBUILT;
}
ModaLibraryDAO::Clothes ModaLibraryDAO::GetUsedClothsFromSet(const DAO::Moda_set* set) {
    // Id_cloth1 to 8 that aren't 0.
    return UNBUILT;
}
int ModaLibraryDAO::GetNumClothsFromSet(const DAO::Moda_set* set) {
    // Without hair and beard.
    return UNBUILT;
}
int ModaLibraryDAO::GetModifiedClothsFromSet(const DAO::Moda_set* set) {
    // Those dyed in another colour than they are sold in.
    return UNBUILT;
}
DAO::Link<const DAO::Moda_brand> ModaLibraryDAO::GetEndorsedBrandFromSet(const DAO::Moda_set* set,
                                                                         int& count) {
    // The brand of most of its clothes.
    return UNBUILT;
}
ModaLibraryDAO::Set ModaLibraryDAO::GetModaSetByUniqueIdentifier(std::string_view identifier) {
    return UNBUILT;
}
bool ModaLibraryDAO::IsModaSetUniqueIdentifierUsed(std::string_view identifier) {
    return UNBUILT;
}
bool ModaLibraryDAO::IsModaSetPurchasedAndOwned(std::int64_t id) {
    // Purchased, and no CONJUNTO or MODA_TOOL is on its way.
    return UNBUILT;
}
PuchaseState ModaLibraryDAO::GetModaShopItemOwnedState(std::int64_t id) {
    return UNBUILT;
}
void ModaLibraryDAO::RemoveModaSet(std::int64_t id) {
    UNBUILT;
}
float ModaLibraryDAO::GetCurrentTrending(const DAO::Moda_set& set) {
    // Trending_current * the trend of its first season this month / 100, within 0 and 100.
    return UNBUILT;
}
int ModaLibraryDAO::GetCurrentTrendingImage(const DAO::Moda_set& set, float day) {
    // As games, but -1 below 51 and below 1.
    return UNBUILT;
}
int ModaLibraryDAO::GetNumStarsRating(std::int64_t rating) {
    // At least 1.
    return UNBUILT;
}
ModaLibraryDAO::Sprite ModaLibraryDAO::GetSpecialModaImage(const DAO::Moda_set& set) {
    // "CaratulaGen/Backgrounds/Moda/SpecialOutfitPortrait/Style_background_" + its first style in small
    // letters + "_mission".
    return UNBUILT;
}
bool ModaLibraryDAO::sendCompanyPresentModaSet(std::int64_t idCompany) {
    // As that of games, with "moda_no_set_space_text".
    return UNBUILT;
}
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
std::string ModaLibraryDAO::getSeasonName(const DAO::Moda_seasons_data& row) {
    return getSeasonName(getSeasonByString(row.Season));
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
ModaLibraryDAO::Makeups ModaLibraryDAO::GetAllMakeups() {
    return UNBUILT;
}
ModaLibraryDAO::Makeups ModaLibraryDAO::GetUnlokedMakeups() {
    // The workshop has the Product_level that their Workshop_req asks for.
    return UNBUILT;
}
ModaLibraryDAO::Makeup ModaLibraryDAO::GetModaMakeupForId(std::int64_t id) {
    return UNBUILT;
}
ModaLibraryDAO::Makeup ModaLibraryDAO::GetModaMakeupByName(std::string_view name) {
    return UNBUILT;
}
ModaLibraryDAO::Makeup ModaLibraryDAO::GetMakeupIfOwned(std::int64_t id) {
    return UNBUILT;
}
ModaLibraryDAO::Sprite ModaLibraryDAO::GetMakeupImage(const DAO::Moda_makeup_data& makeup) {
    // "GUI2.0/Moda/Makeup/Makeup_" + its Makeup.
    return UNBUILT;
}
ModaLibraryDAO::Product ModaLibraryDAO::GetAtrezzo(std::int64_t id) {
    return UNBUILT;
}
ModaLibraryDAO::Products ModaLibraryDAO::GetAllAtrezzos() {
    return UNBUILT;
}
ModaLibraryDAO::Products ModaLibraryDAO::GetAllAtrezzosByHouse() {
    return UNBUILT;
}
ModaLibraryDAO::Products ModaLibraryDAO::GetOwnedAtrezzos() {
    return UNBUILT;
}
bool ModaLibraryDAO::AreColorsFromSameFamily(std::string_view color1, std::string_view color2) {
    return ClothDAO::GetColor(color1)->Color_family == ClothDAO::GetColor(color2)->Color_family;
}
DAO::Link<const DAO::Moda_adeq_color> ModaLibraryDAO::GetcolorAdequation(const DAO::Cloth_color& color1,
                                                                         const DAO::Cloth_color& color2) {
    // Of their families, in either order.
    return UNBUILT;
}
DAO::Link<const DAO::Moda_adeq_style> ModaLibraryDAO::GetStyleAdequation(ModaStyle style1, ModaStyle style2) {
    // In either order.
    return UNBUILT;
}
DAO::Link<const DAO::Moda_adeq_makeup> ModaLibraryDAO::GetMakeupAdequation(std::int64_t makeup) {
    return UNBUILT;
}
std::int64_t ModaLibraryDAO::GetStyleAtrezzoAdecuation(ModaStyle style, std::string_view product) {
    // The column of the style in Moda_adeq_set_atrezzo.
    return UNBUILT;
}
int ModaLibraryDAO::AddMakeupHintByStyles(const DAO::Moda_makeup_data& makeup, ModaStyle style1,
                                          ModaStyle style2) {
    // The player learns the first of its three styles that fits and isn't known yet; gives its position,
    // else 0.
    return UNBUILT;
}
bool ModaLibraryDAO::CheckIfMakeUpHintsAreFullDiscovered(const DAO::Moda_makeup_data& makeup) {
    return UNBUILT;
}
