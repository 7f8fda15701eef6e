// How good a video is: points from its equipment, clips and effects, and what the Vidstar learns from it.
#include "data/DAOExcel.h"
#include "data/tables/Action_card.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Video.h"
#include "data/tables/Video_editor_effects.h"
#include "data/tables/Video_type.h"
#include "data/tables/Vidstar.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/HouseData.h"
#include "simulation/video/cards/CardsDAO.h"
#include "simulation/video/cards/ClipData.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"

namespace {

constexpr float firstVideoTakes = .2f;

// Returns how many clips the video may have, but at least 1 and at most 7.
int ClipFactor(const VideoMaker& video) {
    return std::clamp(video.GetMaxClips(), 1, 7);
}
// `level` is the index into `bonuses`, and levels past the end take the last entry. Levels below 1
// go first, because a negative one cast to size_t would become huge and earn that last entry too.
// At level 3 with 4 clips, the script bonus is 4 * 2 = 8 and the acting bonus 4 * 3 = 12.
int CromaBonus(const VideoMaker& video, const std::array<int, 6>& bonuses, int level) {
    return level < 1 ? 0 : ClipFactor(video) * bonuses[std::min(std::size_t(level), bonuses.size() - 1)];
}
float Total(float contents, float quality, float edition) {
    return .4f * contents + .3f * quality + .3f * edition;
}

}  // namespace

// ---- Equipment.

int VideoMaker::GetResolutionCost(int level) {
    return level < 0 ? 0 : level * level;
}
// Level 1 is neutral, and level 0 costs points. The integer division comes last and drops the
// fraction: with 5 clips, level 2 gives 5 / 2 = 2, level 3 gives 5 and level 0 gives -2.
int VideoMaker::GetResolutionBonus(int level) const {
    return level < 0 ? 0 : (level - 1) * ClipFactor(*this) / 2;
}
int VideoMaker::GetMicFilterBonus(int level) const {
    return level < 0 ? 0 : (level - 1) * ClipFactor(*this) / 3;
}
// Measures how far `level` is from the setting that suits the video type: with 6 clips, a match
// gives 3, one step off 0 and two steps off -3. Vlogs leave before vTypeDAO is read.
int VideoMaker::GetMicDirectionBonus(int level) const {
    if (level < 0 || videoType == VideoType::Vlog) return 0;
    return ClipFactor(*this) * (1 - std::abs(int(vTypeDAO->Best_sound_set) - level)) / 2;
}
int VideoMaker::GetCromaScriptBonus(int level) const {
    return CromaBonus(*this, {0, 1, 2, 2, 3, 3}, level);
}
int VideoMaker::GetCromaActingBonus(int level) const {
    return CromaBonus(*this, {1, 2, 1, 3, 2, 3}, level);
}

// ---- Points.

void VideoMaker::AddCardPoints(std::int64_t skill, std::int64_t points) {
    // The order is that of the cards' skill numbers, from 1 for script to 5 for edition. Here
    // video comes before audio, but in getMaxPointsAttribute and getPercentualScore it comes
    // after. Other skill numbers, such as 0, add nothing.
    const std::array columns{&DAO::Video::Score_script, &DAO::Video::Score_acting, &DAO::Video::Score_video,
                             &DAO::Video::Score_audio, &DAO::Video::Score_edition};
    if (skill >= 1 && skill <= std::ssize(columns)) (*data).*columns[std::size_t(skill - 1)] += float(points);
}
// Starts from scratch on each call: the equipment bonuses overwrite the old scores, then clips,
// joins and effects add to them. Times and totals come last, because they read the clip count,
// render points and scores set before.
void VideoMaker::calculateEditionScore(const std::vector<std::shared_ptr<ClipData>>& edit,
                                       const Effects& effects) {
    DAO::Video& row = *data;
    row.Score_script = float(GetCromaScriptBonus(int(row.Croma)));
    row.Score_acting = float(GetCromaActingBonus(int(row.Croma)));
    row.Score_video = float(GetResolutionBonus(int(row.Cam_resolution)));
    row.Score_audio =
        float(GetMicFilterBonus(int(row.Mic_filter)) + GetMicDirectionBonus(int(row.Mic_recording)));
    row.Score_edition = 0;
    row.Copyright = 0;

    int joins = edit.empty() ? 0 : edit.front()->getStartingClipPoints();
    for (std::size_t i = 0; i < edit.size(); ++i) {
        ClipData& clip = *edit[i];
        joins += i + 1 < edit.size() ? clip.getCombinationPoints(*edit[i + 1]) : clip.getEndingClipPoints();
        if (!clip.card) continue;
        AddCardPoints(clip.card->Skill, clip.Skill_points);
        AddCardPoints(clip.card->Skill2, clip.Skill2_points);
        row.Copyright += clip.card->Copyright;
    }
    // Bad joins can cancel out good ones, but a sum below 0 becomes 0, so they take nothing from
    // the cards' edition points.
    row.Puntos_puzzle_edicion = std::max(0, joins);
    row.Score_edition += float(row.Puntos_puzzle_edicion);

    render_points_used = 0;
    for (const DAO::Video_editor_effects* effect : effects) {
        render_points_used += int(effect->Render_points);
        AddCardPoints(effect->Skill, effect->Improvement);
    }
    row.Num_clips = std::ssize(edit);
    row.Video_effects = row.Audio_effects = 0;
    SetTimes();
    SetTotals();
}
// How long rendering and uploading take, in game days. The first video takes only a fifth of that.
void VideoMaker::SetTimes() {
    pc_data = std::max<std::int64_t>(1, pc_data);
    const auto clipCount = float(data->Num_clips);
    const float scale = 100 / Engine::seconds_per_day_default() *
                        (ChannelDAO::GetTotalVideosDone() == 0 ? firstVideoTakes : 1);
    const auto house = std::min(std::size_t(Engine::Get()->current_house), HouseData::internet.size() - 1);
    // The effects' render points weigh on every clip: 50 points add 50 / 25 = 2 to the time of
    // each. Doubling pc_data halves the result, and a video without clips takes no time.
    data->Render_time =
        (float(render_points_used) / 25 + time_render_per_clip) * clipCount / float(pc_data) * scale;
    data->Upload_time = clipCount * time_upload_per_clip / float(HouseData::internet[house]) * scale;
}
void VideoMaker::SetTotals() {
    // Points below 0, which weak equipment can cause, count as 0 here, so a negative acting score
    // can't eat into what the script is worth.
    const auto worth = [](float points, float skill) { return std::max(0.f, points) * skill; };
    const platform::Ref<VidstarController> maker = VidstarDAO::GetVidstarController(data->Id_vidstar);
    DAO::Video& row = *data;
    row.Total_score_edition = worth(row.Score_edition, maker->editing());
    row.Total_score_contents =
        worth(row.Score_script, maker->scripting()) + worth(row.Score_acting, maker->acting());
    row.Total_score_quality =
        worth(row.Score_video, maker->effects()) + worth(row.Score_audio, maker->sound());
    row.Absolute_score = getAbsoluteScore(row);
}
std::int64_t VideoMaker::getMaxPoints() const {
    return std::max<std::int64_t>(1,
                                  CardsDAO::GetBestSkillScore(getVidstarChannelLevel(), ClipFactor(*this)));
}
// Returns the points that count as full marks for one attribute. With max_points 200, a weight of
// 50 and a multiplier of 50, that is .5 * (200 * 50) / 100 = 50. A weight of 0 gives the target 1,
// so a single point fills it. Without a video type the result is 0, which getPercentualScore
// skips.
std::int64_t VideoMaker::getMaxPointsAttribute(std::int64_t max_points, VideoAttribute attribute) const {
    if (!vTypeDAO) return 0;
    const std::int64_t weights[] = {vTypeDAO->Script, vTypeDAO->Acting, vTypeDAO->Audio, vTypeDAO->Video, 80};
    const auto which = std::size_t(attribute);
    if (which >= std::size(weights) || weights[which] == 0) return 1;
    const double share = double(DAO::DAOExcel::Game_balance->videomaker_score_target_mult->Value) / 100;
    return std::max<std::int64_t>(1, std::int64_t(share * double(max_points * weights[which]) / 100));
}
float VideoMaker::getPercentualScore() const {
    const float points[] = {data->Score_script, data->Score_acting, data->Score_audio, data->Score_video,
                            data->Score_edition};
    const std::int64_t most = getMaxPoints();
    float sum = 0;
    for (std::size_t i = 0; i < std::size(points); ++i) {
        const std::int64_t target = getMaxPointsAttribute(most, VideoAttribute(int(i)));
        // Each part is limited to 0 to 1, so a surplus in one can't make up for a gap in another:
        // 1.5, .5, 0, 1 and -.2 give 2.5 / 5 = .5.
        if (target > 0) sum += std::clamp(points[i] / float(target), 0.f, 1.f);
    }
    return sum / float(std::size(points));
}
// A video online keeps the score of its first day: worked out again after loading, it would be lower if the
// maker has reached a higher level since.
float VideoMaker::PercentualScore() {
    // A negative percentualScore_ means that it isn't worked out yet. Afterwards the kept value is
    // returned, even if the points change.
    if (percentualScore_ < 0)
        percentualScore_ = data->Publish_date > 0 ? data->Percent_score : getPercentualScore();
    return percentualScore_;
}
float VideoMaker::getAbsoluteScore(const DAO::Video& row) {
    return Total(row.Total_score_contents, row.Total_score_quality, row.Total_score_edition);
}
float VideoMaker::getAbsoluteScore(float script, float acting, float video, float audio, float edition,
                                   const VidstarController& controller) {
    return Total(controller.scripting() * script + controller.acting() * acting,
                 controller.effects() * video + controller.sound() * audio, controller.editing() * edition);
}

// ---- What the Vidstar learns. Points from equipment don't count.

float VideoMaker::getSkillIncrementFactor(float attribute) {
    // Learning gets harder with the cube of the attribute: 0 gives 1, 50 gives (100 - 11.25) / 100
    // = .8875, and from about 100 on it stays at .1.
    const float left = 100 - .00009f * attribute * attribute * attribute;
    return left < 10 ? .1f : std::min(left, 100.f) / 100;
}
// An interest of 50 is neutral, since 2 * 50 / 100 = 1. With attribute 50, 40 points out of 100
// and adjust 1, the gain is then .8875 * .4 = .355.
float VideoMaker::getSkillIncrement(float points, float attribute, float interest, float adjust) const {
    const float share = getSkillIncrementFactor(attribute) * points / float(getMaxPoints());
    const float more = 2 * interest / 100 * share * adjust;
    // The gain ends where the attribute reaches 100, and is 0 if it is already higher.
    return attribute + more > 100 ? std::max(0.f, 100 - attribute) : more;
}
// The bonus is worked out again here, so Croma and the clip limit must be the same as when
// calculateEditionScore added it. Otherwise the difference would count as learned.
float VideoMaker::getSkillIncrementScripting() const {
    return getSkillIncrement(data->Score_script - float(GetCromaScriptBonus(int(data->Croma))),
                             vidstar->Scripting, data->Interest, .9f);
}
float VideoMaker::getSkillIncrementActing() const {
    return getSkillIncrement(data->Score_acting - float(GetCromaActingBonus(int(data->Croma))),
                             vidstar->Acting, data->Interest, 1);
}
// No equipment adds to Score_edition, so nothing is taken off.
float VideoMaker::getSkillIncrementEditing() const {
    return getSkillIncrement(data->Score_edition, vidstar->Editing, data->Interest, .5f);
}
float VideoMaker::getSkillIncrementSound() const {
    const int equipment =
        GetMicFilterBonus(int(data->Mic_filter)) + GetMicDirectionBonus(int(data->Mic_recording));
    return getSkillIncrement(data->Score_audio - float(equipment), vidstar->Sound, data->Interest, 1.5f);
}
float VideoMaker::getSkillIncrementEffects() const {
    return getSkillIncrement(data->Score_video - float(GetResolutionBonus(int(data->Cam_resolution))),
                             vidstar->Effects, data->Interest, 1.5f);
}
