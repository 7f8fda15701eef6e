#include "simulation/shops/fashion/ModaCatwalkDAO.h"

#include <algorithm>
#include <cmath>

#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Cloth_color.h"
#include "data/tables/Company.h"
#include "data/tables/Company_data.h"
#include "data/tables/Event.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Moda_brand.h"
#include "data/tables/Moda_catwalk_data.h"
#include "data/tables/Moda_minigame_game_balance.h"
#include "data/tables/Moda_minigame_shows.h"
#include "platform/core/Log.h"
#include "services/interface/Tutorial.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/Extensions.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaStyle.h"
#include "simulation/stories/OwnEvening.h"
#include "simulation/video/makers/VideoRules.h"

using DAO::DAOExcel;
using platform::LogError;
using platform::LogWarning;

// How the tables name the difficulties.
static constexpr std::array<std::string_view, 3> difficulties{"easy", "normal", "hard"};

// ---- Whether the player may organise a show.

static std::optional<float> LastCreated() {
    std::optional<float> day;
    for (const DAO::Moda_catwalk_data* catwalk : DAOExcel::Moda_catwalk_data->fill())
        day = std::max(day.value_or(0), catwalk->Creation_date);
    return day;
}

float ModaCatwalkDAO::GetTimeLeftNextCatwalk() {
    return OwnEvening::DaysUntilNext(LastCreated(), CatwalkFrequency);
}

bool ModaCatwalkDAO::CanCreateCatwalk() {
    return GetTimeLeftNextCatwalk() <= 0;
}

bool ModaCatwalkDAO::CanCreateShow(int show) {
    const Narrativa& story = *Engine::Get()->narrativa;
    switch (show) {
        case 1:
            return !Tutorial::IsRunning() || Tutorial::IsRunning(PostTutorial::ModaPasarela);
        case 2:
            return story.CanOrganizeModaCatwalk2();
        case 3:
            return story.CanOrganizeModaCatwalk3();
        default:
            return false;
    }
}

bool ModaCatwalkDAO::CanRecordVideo() {
    return VideoRules::HasTalent(VideoRules::Talent::ModaShow);
}

int ModaCatwalkDAO::RecordVideoPrice(int show) {
    return CatwalkRecordVideoPrices.at(std::size_t(show));
}

// ---- Brands. Each has the same id as its company.

bool ModaCatwalkDAO::IsKnownBrand(std::int64_t brand) {
    const auto company = CompanyDAO::getUnlockedCompanyById(brand);
    return company && company->Unlocked == 1;
}

std::vector<std::int64_t> ModaCatwalkDAO::GetAvailableBrands(int seed) {
    std::vector<std::int64_t> brands;
    for (const DAO::Moda_brand* brand : DAOExcel::Moda_brand->fill())
        if (const auto company = DAOExcel::Company_data->getByid(brand->Id);
            company && company->Id_competency > 0)
            brands.push_back(brand->Id);
    Extensions::Shuffle(brands, seed + int(Engine::Get()->current_day));
    if (brands.size() < NumberOfAvailableBrands)
        LogWarning("Only ", brands.size(), " brands with a rival are there for a fashion show");
    brands.resize(std::min<std::size_t>(brands.size(), NumberOfAvailableBrands));
    return brands;
}

DAO::Link<const DAO::Moda_brand> ModaCatwalkDAO::GetBrand(const DAO::Moda_catwalk_data& catwalk) {
    return DAOExcel::Moda_brand->getByid(catwalk.Brand_id);
}

DAO::Link<const DAO::Company_data> ModaCatwalkDAO::GetCompany(const DAO::Moda_catwalk_data& catwalk) {
    return DAOExcel::Company_data->getByid(catwalk.Brand_id);
}

std::vector<ModaStyle> ModaCatwalkDAO::GetAvailableStyles(const DAO::Moda_catwalk_data& catwalk) {
    std::vector<ModaStyle> styles;
    if (const auto brand = GetBrand(catwalk))
        for (const std::string& name : {brand->Style_1, brand->Style_2, brand->Style_3})
            if (const ModaStyle style = ModaLibraryDAO::GetStyleByName(name); style != ModaStyle::None)
                styles.push_back(style);
    if (styles.empty()) styles.push_back(ModaStyle::Basic);
    return styles;
}

std::vector<const DAO::Cloth_color*> ModaCatwalkDAO::GetAvailableColors() {
    std::vector<const DAO::Cloth_color*> colors;
    for (const DAO::Cloth_color* color : DAOExcel::Cloth_color->fill())
        if (color->Name.find("color_") != std::string::npos && color->Name.find("_hex") != std::string::npos)
            colors.push_back(color);
    return colors;
}

// ---- Planned shows.

std::int64_t ModaCatwalkDAO::CreateCatwalkData(DAO::Event& event, std::string_view show, std::int64_t brand,
                                               bool organizedByBrand, int models, bool recordVideo,
                                               EDifficulty difficulty, std::int64_t scoreToBeat) {
    DAO::Moda_catwalk_data& row = *DAOExcel::Moda_catwalk_data->New();
    row.Score_to_beat = scoreToBeat;
    row.Creation_date = Engine::Get()->current_day;  // the next show can be planned a week later
    UpdateCatwalkData(row, show, brand, models, recordVideo, difficulty);
    event.Id_company = organizedByBrand ? brand : 0;
    event.Save();
    return row.Id;
}

void ModaCatwalkDAO::UpdateCatwalkData(DAO::Moda_catwalk_data& catwalk, std::string_view show,
                                       std::int64_t brand, int models, bool recordVideo,
                                       EDifficulty difficulty) {
    if (const Show kind = FindShow(show, difficulty)) catwalk.Show_id = kind->Id;
    catwalk.Difficulty = difficulties[std::size_t(difficulty)];
    catwalk.Brand_id = brand;
    catwalk.Models_amount = float(models);
    catwalk.Record_video = recordVideo ? "True" : "False";
    catwalk.Save();
}

ModaCatwalkDAO::Row ModaCatwalkDAO::GetCatwalkById(std::int64_t id) {
    return DAOExcel::Moda_catwalk_data->getByid(id);
}

ModaCatwalkDAO::Row ModaCatwalkDAO::GetCatwalkData(const DAO::Event& event) {
    const Row catwalk = GetCatwalkById(event.Param1);
    if (!catwalk) LogError("Event ", event.Id, " names fashion show ", event.Param1, ", which isn't there");
    return catwalk;
}

ModaCatwalkDAO::Show ModaCatwalkDAO::GetShow(const DAO::Moda_catwalk_data& catwalk) {
    return DAOExcel::Moda_minigame_shows->getByid(catwalk.Show_id);
}

// ---- Kinds of shows.

std::vector<std::string> ModaCatwalkDAO::GetAllShowDifferentKeys() {
    std::vector<std::string> keys;
    for (const DAO::Moda_minigame_shows* kind : DAOExcel::Moda_minigame_shows->fill())
        if (std::ranges::count(keys, kind->Show) == 0) keys.push_back(kind->Show);
    return keys;
}

ModaCatwalkDAO::Show ModaCatwalkDAO::FindShow(std::string_view show, EDifficulty difficulty) {
    for (const DAO::Moda_minigame_shows* kind : DAOExcel::Moda_minigame_shows->fill())
        if (kind->Show == show && kind->Difficulty == difficulties[std::size_t(difficulty)]) return kind;
    LogError("Moda_minigame_shows has no row for \"", show, "\", ", difficulties[std::size_t(difficulty)]);
    return nullptr;
}

std::string ModaCatwalkDAO::GetShowNameLiteral(std::string_view show) {
    const std::size_t digit = show.find_first_of("123");
    const std::string key =
        digit == std::string_view::npos ? std::string(show) : std::string("moda_show_0") + show[digit];
    const std::string name = LocaleManager::getLiteral(key);
    return name.empty() ? key : name;
}

std::pair<int, int> ModaCatwalkDAO::GetModelsRange(std::string_view show) {
    const Show easy = FindShow(show, EDifficulty::EASY), hard = FindShow(show, EDifficulty::HARD);
    return easy && hard ? std::pair(int(easy->Models), int(hard->Models)) : std::pair(0, 0);
}

ModaCatwalkDAO::EDifficulty ModaCatwalkDAO::GetDifficulty(std::string_view show, int models) {
    for (const DAO::Moda_minigame_shows* kind : DAOExcel::Moda_minigame_shows->fill())
        if (kind->Show == show && kind->Models == models) return Parse(kind->Difficulty);
    return EDifficulty::EASY;
}

ModaCatwalkDAO::EDifficulty ModaCatwalkDAO::Parse(std::string_view text) {
    const auto found = std::ranges::find(difficulties, text);
    if (found != difficulties.end()) return EDifficulty(found - difficulties.begin());
    LogError("A fashion show can't be \"", text, "\": easy, normal or hard");
    return EDifficulty::EASY;
}

std::int64_t ModaCatwalkDAO::GetPreviewTime(std::string_view show, EDifficulty difficulty) {
    const Show kind = FindShow(show, difficulty);
    return kind ? kind->Pre_timer : 0;
}

std::int64_t ModaCatwalkDAO::GetCatwalkPrice(std::string_view show, EDifficulty difficulty) {
    const Show kind = FindShow(show, difficulty);
    return kind ? kind->Price : 0;
}

// ---- The result of a show.

namespace {

const DAO::Moda_minigame_game_balanceDAO& Balance() {
    return *DAOExcel::Moda_minigame_game_balance;
}

constexpr std::size_t rankF = 6;

std::array<std::int64_t, 7> Marks() {  // the lowest score for each rank from S to F, in per cent
    const auto& b = Balance();
    return {b.moda_ShowMark_S->Value, b.moda_ShowMark_A->Value, b.moda_ShowMark_B->Value,
            b.moda_ShowMark_C->Value, b.moda_ShowMark_D->Value, b.moda_ShowMark_E->Value,
            b.moda_ShowMark_F->Value};
}

std::int64_t RewardPercent(std::int64_t score) {
    const auto& b = Balance();
    const std::array rewards{b.moda_ShowMark_S_reward, b.moda_ShowMark_A_reward, b.moda_ShowMark_B_reward,
                             b.moda_ShowMark_C_reward, b.moda_ShowMark_D_reward, b.moda_ShowMark_E_reward,
                             b.moda_ShowMark_F_reward};
    return rewards[ModaCatwalkDAO::GetRank(score)]->Value;
}

}  // namespace

std::size_t ModaCatwalkDAO::GetRank(std::int64_t score) {
    const auto marks = Marks();
    for (std::size_t rank = 0; rank < rankF; ++rank)
        if (score >= marks[rank]) return rank;
    return rankF;
}

int ModaCatwalkDAO::GetScorePercentage(const DAO::Moda_catwalk_data* catwalk) {
    const Show show = catwalk ? GetShow(*catwalk) : nullptr;
    return show && show->Max_score != 0 ? int(catwalk->Score * 100 / show->Max_score) : 0;
}

int ModaCatwalkDAO::GetCommentResult(std::int64_t score) {
    return 3 - int(GetRank(score) / 2);
}

int ModaCatwalkDAO::GetInterestResult(std::int64_t score) {
    const auto reached = std::ranges::count_if(Marks(), [&](std::int64_t least) { return score >= least; });
    return int(
        std::min<std::int64_t>(100, reached * DAOExcel::Game_balance->moda_video_type_interest_show->Value));
}

std::int64_t ModaCatwalkDAO::GetRewardCash(const DAO::Moda_minigame_shows& show, std::int64_t score) {
    return RewardPercent(score) * show.Reward_cash / 100;
}

std::int64_t ModaCatwalkDAO::GetRewardSubs(const DAO::Moda_minigame_shows& show, std::int64_t score) {
    const std::int64_t base = show.Reward_subs * ChannelDAO::getChannel()->Subscribers / 100;
    const std::int64_t least = Balance().moda_minigame_reward_min->Value;
    const std::int64_t most = show.Reward_subs * Balance().moda_minigame_reward_max->Value / 2;
    if (base * Balance().moda_ShowMark_S_reward->Value / 100 < least) return least;
    return std::min(base, most) * RewardPercent(score) / 100;
}
