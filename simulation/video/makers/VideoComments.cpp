#include "simulation/video/makers/VideoComments.h"

#include <algorithm>
#include <cmath>
#include <functional>
#include <iterator>
#include <numeric>

#include "characters/machine/PlayerStateManager.h"
#include "data/DAOExcel.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Moda_comment_weight.h"
#include "data/tables/Video.h"
#include "data/tables/Video_comment.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Text.h"
#include "services/interface/Tutorial.h"
#include "services/startup/Loader.h"
#include "services/texts/AnyKey.h"
#include "services/utilities/Extensions.h"
#include "services/utilities/MathFuncs.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/people/FriendData.h"
#include "simulation/scene/Game.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "world/objects/people/UnexpectedIntruders.h"

using DAO::DAOExcel;
using DAO::Video_comment;

namespace {

constexpr std::size_t shown = 5;

// Called when no comment on a video is friendly. The Archery Club may then shoot an arrow into the house.
void MaybeSendArrow() {
    const platform::Ref<Engine> engine = Engine::Get();
    if (engine->current_house > 1 || !Loader::IsInHouse() || ChannelDAO::GetTotalVideosDone() < 3) return;
    const auto selected = Game::instance->GetSelectedPlayerStateManager();
    if (!selected || selected->currentStateEnum == EPlayerStates::PS_ExitHouse) return;
    if (Tutorial::IsPostTutorialfinished(PostTutorial::Reparar))
        engine->unexpectedIntruders->MakeArrowAppearence();
}

}  // namespace

VideoComments::VideoComments(DAO::Video* data) : users(VidstarDAO::GetOtherVidstars()), data(data) {}

// Until the video is online, its comments are stored under its negative id, so that no screen shows them.
void VideoComments::Save() const {
    for (Video_comment* comment : generated_comments) {
        comment->Id_video = -data->Id;
        comment->Save();
    }
}
// Deletes the last comment first: the next row to be saved takes the place that was freed last, so the
// table holds the next comments in the order in which they are saved.
void VideoComments::Withdraw() const {
    for (auto comment = generated_comments.rbegin(); comment != generated_comments.rend(); ++comment)
        if ((*comment)->Id > 0) (*comment)->Delete();
}

void VideoComments::Forget() {
    Withdraw();
    generated_comments.clear();
}

void VideoComments::LoadComments() {
    comment_likes = comment_dislikes = 0;
    generated_comments = GetVideoComments(-data->Id);
    for (const Video_comment* comment : generated_comments)
        std::erase_if(users, [=](const DAO::Vidstar* user) { return user->Id == comment->Id_user; });
    for (const Comments& said : {generated_comments, GetVideoComments(data->Id)})
        for (const Video_comment* comment : said) {
            if (comment->Id_savegame != Engine::savegame) continue;
            comment_likes += comment->Karma > 0;
            comment_dislikes += comment->Karma < 0;
        }
}
VideoComments::Comments VideoComments::GetVideoComments(std::int64_t id_video) {
    Comments found;
    for (Video_comment* comment : DAOExcel::Video_comment->fill())
        if (comment->Id_video == id_video) found.push_back(comment);
    return found;
}

// ---- Writing one comment.

// Returns the keys of what was written last, under this video and others, so that nobody writes the very
// same again.
std::vector<std::string> VideoComments::SaidLately() const {
    constexpr std::ptrdiff_t many = 25;  // under three videos online, and under those that are being uploaded
    Comments latest = DAOExcel::Video_comment->FillData();
    const auto end = latest.begin() + std::min(many, std::ssize(latest));
    std::ranges::partial_sort(latest, end, std::greater(),
                              [](const Video_comment* comment) { return std::int64_t(comment->Id); });
    latest.erase(end, latest.end());
    latest.insert(latest.begin(), generated_comments.rbegin(), generated_comments.rend());
    std::vector<std::string> keys;
    std::ranges::transform(latest, std::back_inserter(keys), &Video_comment::Comment);
    return keys;
}

void VideoComments::saveComment(const std::string& key, int min, int max, const std::string& param1,
                                const std::string& param2, const std::string& param3, int karma,
                                std::int64_t id_user, CommentExtraInfoType extraInfo) {
    std::int64_t author = id_user;
    if (author <= 0) {
        if (users.empty()) return;
        const auto drawn = users.begin() + Extensions::PickRandomIndex(users);
        author = (*drawn)->Id;
        users.erase(drawn);
    }
    Video_comment& comment = *DAOExcel::Video_comment->New();
    comment.Comment = min < 1 ? key : AnyKey(key, min, max, SaidLately());
    comment.Param1 = param1;
    comment.Param2 = param2;
    comment.Param3 = param3;
    comment.Id_user = author;
    comment.Id_savegame = Engine::savegame;
    comment.Karma = karma;
    comment.Is_interest = id_user == anybodyOnInterest;
    comment.Extra_info = platform::NameOf(extraInfo);
    generated_comments.push_back(&comment);
    comment_likes += karma > 0;
    comment_dislikes += karma < 0;
    ++data->Views;
}
void VideoComments::Remark(const std::string& key, int variants, int karma, const std::string& item,
                           CommentExtraInfoType why) {
    const std::string kind = VideoMaker::GetVideoTypeName(VideoType(int(data->Video_type)));
    saveComment(key, std::min(1, variants), variants, kind, item, {}, karma, anybodyOnInterest, why);
}
void VideoComments::Say(const std::string& key, int variants, int karma, const std::string& about) {
    saveComment(key, std::min(1, variants), variants, about, {}, {}, karma, anybody,
                CommentExtraInfoType::None);
}

// ---- Choosing and storing a video's comments when its upload ends.

int VideoComments::generateComments() {
    Withdraw();
    if (data->Like_ratio_external_factor <= .5f) Say("comment_bad_external_factor", 0, -1);
    if (data->Like_ratio_external_factor >= 1.4f) Say("comment_good_external_factor", 0, 1);
    JudgeScores();
    if (data->Energy_points <= 59) Say("comment_bad_energy_", 6, -1);
    GenerateHaterComments();
    GenerateRandomComments();
    ShuffleAndOrganizeComments();

    generated_comments.resize(std::min(generated_comments.size(), shown));
    int friendly = 0;
    for (Video_comment* comment : std::exchange(generated_comments, {})) {
        comment->Id_video = data->Id;
        comment->Save();
        friendly += comment->Karma > 0;
    }
    if (friendly == 0) MaybeSendArrow();
    return friendly;
}

void VideoComments::JudgeScores() {
    const DAO::Video& row = *data;
    const float total = row.Total_score_contents + row.Total_score_quality + row.Total_score_edition;
    if (total <= 0) return Say("comment_bad_video_", 20, -1);
    const auto judge = [this](const std::string& what, float value, float bad, float good) {
        if (value >= good) Say("comment_good_" + what, 8, 1);
        if (value <= bad) Say("comment_bad_" + what, 8, -1);
    };
    judge("creativity_", row.Total_score_contents / total, .15f, .4f);
    judge("recording_", row.Total_score_quality / total, .15f, .4f);
    const int clips = int(row.Num_clips);
    const int wellJoined = 6 + 5 * std::clamp(clips - 1, 0, 2) + 7 * std::max(0, clips - 3);
    judge("edition_", float(row.Puntos_puzzle_edicion) / float(wellJoined), .3f, .6f);
}

void VideoComments::GenerateHaterComments() {
    auto grumps = FriendData::FindFriends(EFriendRelation::Hater);
    Extensions::Shuffle(grumps);
    for (const DAO::Friend_data* grump : grumps) {
        if (std::erase_if(users, [&](auto* user) { return user->Id == grump->Vidstar; }) == 0) continue;
        return saveComment("comment_hater_", 1, 5, {}, {}, {}, -1, grump->Vidstar,
                           CommentExtraInfoType::None);
    }
}

// Adds random comments, up to five in all. A better video is more likely to get friendly ones.
void VideoComments::GenerateRandomComments() {
    const int score = int(std::nearbyint(data->Percent_score * 100));
    const int good = std::clamp(score - 16, 0, 100), bad = std::clamp(score + 16, 0, 100);
    for (std::size_t made = generated_comments.size(); made < shown; ++made) {
        const int roll = MathFuncs::RandomRange(0, 100);
        if (roll <= good)
            Say("comment_good_video_", 20, 1);
        else if (roll < bad)
            Say("comment_medium_video_", 20, 0);
        else
            Say("comment_bad_video_", 20, -1);
    }
}

void VideoComments::ShuffleAndOrganizeComments() {
    Extensions::Shuffle(generated_comments);
    if (Engine::GetChannelType() == ChannelType::Moda) DrawByWeight();
}

// Chooses up to five comments on a video of a fashion channel. Those with a higher weight are more likely
// to be chosen.
void VideoComments::DrawByWeight() {
    const auto weightOf = [](const Video_comment* comment) {
        const auto row = DAOExcel::Moda_comment_weight->getByKey(comment->Comment);
        return row ? int(row->Weight) : 1;
    };
    Comments left = std::exchange(generated_comments, {});
    std::erase_if(left, [&](const Video_comment* comment) { return weightOf(comment) < 1; });
    while (!left.empty() && generated_comments.size() < shown) {
        const int all = std::transform_reduce(left.begin(), left.end(), 0, std::plus{}, weightOf);
        auto drawn = left.begin();
        for (int roll = MathFuncs::RandomRange(0, all); drawn + 1 != left.end(); ++drawn)
            if ((roll -= weightOf(*drawn)) < 0) break;
        generated_comments.push_back(*drawn);
        left.erase(drawn);
    }
}
