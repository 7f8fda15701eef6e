#include "simulation/shops/fashion/ModaCatwalkDAO.h"

#include <algorithm>

#include "data/DAOExcel.h"
#include "data/tables/Event.h"
#include "data/tables/Moda_catwalk_data.h"
#include "data/tables/Moda_minigame_shows.h"
#include "platform/core/Unbuilt.h"
#include "simulation/engine/Engine.h"

static constexpr std::array<std::string_view, 3> difficulties{"easy", "normal", "hard"};  // as rows hold them

bool ModaCatwalkDAO::CanCreateCatwalk() {
    // None was created in the last CatwalkFrequency days.
    return UNBUILT;
}
float ModaCatwalkDAO::GetTimeLeftNextCatwalk() {
    return UNBUILT;
}
bool ModaCatwalkDAO::CanCreateShow(int show) {
    // 1: unless the tutorial runs and is at something other than ModaPasarela. 2 and 3:
    // CanOrganizeModaCatwalk2 and 3 of Narrativa.
    return UNBUILT;
}
bool ModaCatwalkDAO::CanRecordVideo() {
    // The talent ModaShow.
    return UNBUILT;
}
int ModaCatwalkDAO::RecordVideoPrice(int show) {
    return UNBUILT;
}
bool ModaCatwalkDAO::IsKnownBrand(std::int64_t brand) {
    return UNBUILT;
}
std::vector<std::int64_t> ModaCatwalkDAO::GetAvailableBrands(int seed) {
    // Three, shuffled by the day and the seed: brands of a company that has a competitor.
    return UNBUILT;
}
std::int64_t ModaCatwalkDAO::CreateCatwalkData(DAO::Event& event, std::string_view show, std::int64_t brand,
                                               bool organizedByBrand, int models, bool recordVideo,
                                               EDifficulty difficulty, std::int64_t scoreToBeat) {
    DAO::Moda_catwalk_data& row = *DAO::DAOExcel::Moda_catwalk_data->New();
    row.Creation_date = Engine::Get()->current_day;
    row.Score_to_beat = scoreToBeat;
    UpdateCatwalkData(row, show, brand, models, recordVideo, difficulty);
    event.Id_company = organizedByBrand ? brand : 0;  // a brand has the number of its company
    event.Save();
    return row.Id;
}
void ModaCatwalkDAO::UpdateCatwalkData(DAO::Moda_catwalk_data& catwalk, std::string_view show,
                                       std::int64_t brand, int models, bool recordVideo,
                                       EDifficulty difficulty) {
    catwalk.Difficulty = difficulties[std::size_t(difficulty)];
    for (const DAO::Moda_minigame_shows* kind : DAO::DAOExcel::Moda_minigame_shows->fill())
        if (kind->Show == show && kind->Difficulty == catwalk.Difficulty) catwalk.Show_id = kind->Id;
    catwalk.Brand_id = brand;
    catwalk.Models_amount = float(models);
    catwalk.Record_video = recordVideo ? "True" : "False";
    catwalk.Save();
}
ModaCatwalkDAO::Row ModaCatwalkDAO::GetCatwalkById(std::int64_t id) {
    return DAO::DAOExcel::Moda_catwalk_data->getByid(id);
}
ModaCatwalkDAO::Row ModaCatwalkDAO::GetCatwalkData(const DAO::Event& event) {
    return GetCatwalkById(event.Param1);
}
DAO::Link<const DAO::Moda_minigame_shows> ModaCatwalkDAO::GetShow(const DAO::Moda_catwalk_data& catwalk) {
    return UNBUILT;
}
DAO::Link<const DAO::Moda_brand> ModaCatwalkDAO::GetBrand(const DAO::Moda_catwalk_data& catwalk) {
    return UNBUILT;
}
DAO::Link<DAO::Company> ModaCatwalkDAO::GetCompany(const DAO::Moda_catwalk_data& catwalk) {
    return UNBUILT;
}
std::vector<const DAO::Cloth_color*> ModaCatwalkDAO::GetAvailableColors() {
    // With "color_" and "_hex" in the name.
    return UNBUILT;
}
std::vector<ModaStyle> ModaCatwalkDAO::GetAvailableStyles(const DAO::Moda_catwalk_data& catwalk) {
    // Those of the brand; Basic if it has none.
    return UNBUILT;
}
std::vector<std::string> ModaCatwalkDAO::GetAllShowDifferentKeys() {
    return UNBUILT;
}
std::string ModaCatwalkDAO::GetShowNameLiteral(std::string_view show) {
    // "moda_show_01" to 03, by the first digit in it.
    return UNBUILT;
}
std::pair<int, int> ModaCatwalkDAO::GetModelsRange(std::string_view show) {
    // From its easy row to its hard one.
    return UNBUILT;
}
ModaCatwalkDAO::EDifficulty ModaCatwalkDAO::GetDifficulty(std::string_view show, int models) {
    return UNBUILT;
}
ModaCatwalkDAO::EDifficulty ModaCatwalkDAO::Parse(std::string_view text) {
    const auto found = std::ranges::find(difficulties, text);
    return found == difficulties.end() ? EDifficulty::EASY : EDifficulty(found - difficulties.begin());
}
float ModaCatwalkDAO::GetPreviewTime(std::string_view show, EDifficulty difficulty) {
    return UNBUILT;
}
std::int64_t ModaCatwalkDAO::GetCatwalkPrice(std::string_view show, EDifficulty difficulty) {
    return UNBUILT;
}
int ModaCatwalkDAO::GetScorePercentage(const DAO::Moda_catwalk_data* catwalk) {
    return UNBUILT;
}
int ModaCatwalkDAO::GetCommentResult(std::int64_t score) {
    // 3 for S and A, 2 for B and C, 1 for D and E, else 0.
    return UNBUILT;
}
int ModaCatwalkDAO::GetInterestResult(std::int64_t score) {
    // moda_video_type_interest_show for each mark from F on that was reached, at most 100.
    return UNBUILT;
}
std::int64_t ModaCatwalkDAO::GetRewardCash(const DAO::Moda_minigame_shows& show, std::int64_t score) {
    // Reward_cash * moda_ShowMark_*_reward / 100.
    return UNBUILT;
}
std::int64_t ModaCatwalkDAO::GetRewardSubs(const DAO::Moda_minigame_shows& show, std::int64_t score) {
    // base = Reward_subs / 100 * subscribers. Below moda_minigame_reward_min for S: that. Above
    // Reward_subs / 2 * moda_minigame_reward_max: that. Else base * moda_ShowMark_*_reward / 100.
    return UNBUILT;
}
