// From the click on "publish" to the first comments: rendering, uploading, strikes, and promotion.
#include <cmath>
#include <utility>

#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Video.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/MathFuncs.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/JumpingSharkGrafData.h"
#include "simulation/video/makers/PromoteData.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/video/makers/VideoOnScreen.h"
#include "simulation/video/makers/VideoRules.h"
#include "world/objects/computer/TComputer.h"

using DAO::DAOExcel;
using VideoRules::Clamp01;

void VideoMaker::finishPublish(float current_time) {
    data->Start_phase_time = current_time;
    const float most = getMaxEnergyPoints(float(getVidstarChannelLevel()));
    data->Energy_points = std::int64_t(float(data->Energy_points) / most * 100);  // in percent from here on
    status = EState::Rendering;
    // Report the video to the companies only now, because an automatic video can be thrown away while
    // it is pending.
    setVideoCompanyRewards();
    channel->Record_creativity = std::max(channel->Record_creativity, std::int64_t(data->Absolute_score));
    ChannelDAO::UpdateMoral(*channel, MoralSystemDAO::Action::video, data->Trending_video_type / 100);
    Save();
    FireEvent_VideoNextStep();
}

void VideoMaker::UpdateCurrentState(float current_time, float delta_time) {
    switch (status) {
        case EState::Rendering:
            return UpdateRenderingState(current_time, delta_time);
        case EState::Uploading:
            return UpdateUploadingState(current_time, delta_time);
        case EState::Comments:  // a box in the HUD moves the video on; without one it goes on at once
            if (VideoOnScreen::HasBox(data->Id)) return;
            data->Start_phase_time = current_time;
            return NextStep();
        case EState::Published:
            return UpdatePublishedState(current_time, delta_time);
        case EState::Ended:  // a box in the HUD shows the result first
            return GoOnWithoutBox();
        case EState::Reward:  // pay now if the reward isn't flying to the HUD, because the scene was left
            if (!isRewardFlying_) RewardAndEndUploading();
            return;
        default:
            return;
    }
}

// ---- Rendering.

void VideoMaker::UpdateRenderingState(float current_time, float delta_time) {
    data->Rendered_time += delta_time;
    if (data->Rendered_time < data->Render_time) return;
    SetStatus(EState::Uploading);
    data->Start_phase_time = current_time;
    Save();
    FireEvent_VideoNextStep();
}

void VideoMaker::UpdateHealthPC() {
    const platform::Ref<Engine> engine = Engine::Get();
    if (engine && !engine->game_paused && relatedComputer && IsVideoPostProducing(status))
        relatedComputer->DecreaseHealthByUse();
}

static float ShareOf(float done, float all) {
    return all > 0 ? Clamp01(done / all) : 1;
}
float VideoMaker::getRenderProgress(float) const {
    return status == EState::Rendering ? ShareOf(data->Rendered_time, data->Render_time) : 1;
}
float VideoMaker::getUploadingProgress(float) const {
    if (status == EState::Rendering) return 0;
    return status == EState::Uploading ? ShareOf(data->Uploaded_time, data->Upload_time) : 1;
}

// ---- Uploading. At its end viewers write comments, which influence how many views the video will get.

// The curve of views. Friendly comments make it start higher, rise faster, fall more slowly and peak later.
static JumpingSharkGrafData CurveAfter(int friendlyComments, float publishedTime) {
    const float share = Clamp01(float(friendlyComments) / 5);
    const auto start = float(MathFuncs::RandomRange(30, 40)), rise = float(MathFuncs::RandomRange(10, 20)),
               fall = float(MathFuncs::RandomRange(30, 50));
    return {40 * share + start, 20 * share + rise, 10 * (1 - share) + fall,
            (.4f * share + .3f) * publishedTime};
}

void VideoMaker::UpdateUploadingState(float, float delta_time) {
    if (!data) return;
    DAO::Video& row = *data;
    row.Uploaded_time += delta_time;
    if (row.Uploaded_time < row.Upload_time) return;
    channel = ChannelDAO::getChannel(row.Id_channel);
    if (!channel) return;
    loadAudience();
    progress_values.clear();
    progress_values_subs.clear();
    row.Views = row.Subscribers = 0;
    row.Video_age = row.Subscribers_views = row.Virality = 0;
    row.Publish_date = Engine::Get()->current_day;
    row.Save();

    FitToAudience();
    row.Like_ratio = row.Interest < 0
                         ? 0
                         : std::min(1.f, std::pow(row.Interest / 100, .4f) * row.Like_ratio_external_factor);
    row.Absolute_score = getAbsoluteScore(row);
    row.Percent_score = getPercentualScore();
    row.Published_time = std::min(2.f, (row.Absolute_score * 2 / 1000 + 2) * .4f);
    views_graf = std::make_unique<JumpingSharkGrafData>();
    RiskStrike();
    Save();

    generateTrendingComments();
    generateSpecificComments();
    const int friendly = videoComments->generateComments();
    *views_graf = CurveAfter(friendly, row.Published_time);
    row.Num_likes_comments = friendly;
    NextStep();
    Save();
}

// Works out how many of the channel's subscribers the video suits.
void VideoMaker::FitToAudience() {
    DAO::Video& row = *data;
    float sum = 0;
    for (int i = 0; i < ChannelDAO::AUDIENCE_SEGMENTS; ++i) {
        const auto fitting = [i](float target, std::int64_t people) {
            const float closeness = 1 - std::abs(MarketData::reference_values[std::size_t(i)] - target);
            return std::max(0.f, closeness * float(people));
        };
        const TargetPublic& fit = target_calc[std::size_t(i)] = {
            fitting(row.Target_serious_humour, ChannelDAO::getChannelSerious(*channel, i)),
            fitting(row.Target_knowledge_entertainment, ChannelDAO::getChannelKnow(*channel, i)),
            fitting(row.Target_age, ChannelDAO::getChannelAge(*channel, i)),
            fitting(row.Target_sex, ChannelDAO::getChannelSex(*channel, i))};
        sum += fit.serious_humour + fit.knowledge_entertainment + fit.age + fit.sex;
    }
    row.Target_adequation = sum * .25f;
}

// ---- Strikes, for copied material.

int VideoMaker::calcStrikeProbability(std::int64_t copyright) {
    const auto& balance = *DAOExcel::Game_balance;
    const auto from = balance.strike_probability_min_subs, ramp = balance.strike_probability_ramp_subs,
               most = balance.strike_probability_max, each = balance.strike_probability_increment_per_points;
    if (!from || !ramp || !most || !each) return int(2 * copyright + 60);
    const std::int64_t subscribers = ChannelDAO::total_subscribers;
    const std::int64_t chance =
        subscribers < from->Value || ramp->Value < 1
            ? 0
            : std::min(most->Value, (subscribers - from->Value) / ramp->Value + each->Value * copyright);
    platform::LogInfo("Subs = ", subscribers, " copy=", copyright);
    platform::LogInfo("rampprob = ", chance);
    return int(chance);
}

void VideoMaker::RiskStrike() {
    if (data->Copyright >= 1 && MathFuncs::CheckProbability(calcStrikeProbability(data->Copyright)))
        GiveStrike(1);
}

void VideoMaker::GiveStrike(int kind) {
    constexpr int mostStrikes = 3;
    if (ChannelDAO::num_strikes >= mostStrikes || data->Strike != 0) return;
    data->Strike = kind;
    data->Strike_fixed = int(StrikeResolutionStatus::Pending);
    ++ChannelDAO::num_strikes;
    News news(News::EType::VIDEO_STRIKE);
    news.title = LocaleManager::getLiteral("_notification_strike_title");
    news.des = LocaleManager::getLiteral("_notification_strike_desc",
                                         {{"strike_value", platform::Join(ChannelDAO::num_strikes)}});
    news.on_top = true;
    news.waitTime = 0;
    Ui::Tell(std::move(news));
}

// ---- Promotion.

// A campaign reaches more people if the fans are content with the player's posts and answers to comments.
float VideoMaker::GetReachOfPromotion() {
    const auto& balance = *DAOExcel::Game_balance;
    const auto valueOr = [](const auto& row, float otherwise) { return row ? float(row->Value) : otherwise; };
    const float wish = ChannelDAO::getChannel()->PublicationDesire;
    const float reach = wish > 66   ? valueOr(balance.socialmedia_publish_promo_high, 100)
                        : wish > 33 ? valueOr(balance.socialmedia_publish_promo_medium, 50)
                                    : valueOr(balance.socialmedia_publish_promo_low, 10);
    constexpr auto charisma = VideoRules::Talent::Charisma;
    if (Engine::GetChannelType() != ChannelType::Moda || !VideoRules::HasTalent(charisma)) return reach;
    return 100 - (100 - reach) * VideoRules::TalentValue(charisma) / 100;
}

void VideoMaker::Promote(int promotype, float price) {
    if (!Engine::Get()->SpendMoney(price)) return;
    const auto campaign = PromoteData::TYPE(promotype);
    const auto [low, high] = campaign == PromoteData::TYPE::VideoCamp2   ? std::pair(1.2f, 1.4f)
                             : campaign == PromoteData::TYPE::VideoCamp3 ? std::pair(1.4f, 1.6f)
                                                                         : std::pair(1.1f, 1.2f);
    data->Money_spent += std::int64_t(price);
    isPromobable = false;
    const float gain = std::lerp(low, high, Clamp01(PercentualScore())) - 1;
    promote = 1 + gain * GetReachOfPromotion() / 100;
    Save();
}
