// A video's days online: views, votes, subscribers and money, hour by hour.
#include <cmath>

#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Video.h"
#include "platform/core/Log.h"
#include "services/utilities/MathFuncs.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/JumpingSharkGrafData.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/video/makers/VideoRules.h"
#include "simulation/vidstar/VidstarController.h"

namespace {

constexpr int blocksPerDay = 6;  // each of four hours

std::size_t MarketOf(const DAO::Channel& channel) {
    return std::min(std::size_t(channel.Language), MarketData::MarketCPM.size() - 1);
}
// How well the video suits people who don't know the channel, from 0 to 1.
float MarketFit(const DAO::Video& video) {
    constexpr TargetPublic wanted = MarketData::market_weight;
    return 1 - .25f * (std::abs(video.Target_serious_humour - wanted.serious_humour) +
                       std::abs(video.Target_knowledge_entertainment - wanted.knowledge_entertainment) +
                       std::abs(video.Target_age - wanted.age) + std::abs(video.Target_sex - wanted.sex));
}
// How much subscribers watch, in percent. It is high while their wish for videos is fulfilled.
float AppetiteOf(const DAO::Channel& channel) {
    const auto& balance = *DAO::DAOExcel::Game_balance;
    return float(channel.ContentDesire > 66   ? balance.moral_content_visualizaction_high->Value
                 : channel.ContentDesire > 33 ? balance.moral_content_visualizaction_mid->Value
                                              : balance.moral_content_visualizaction_low->Value);
}
// Returns a random curve of views, for a video that was saved without one.
JumpingSharkGrafData AnyCurve(float publishedTime) {
    platform::LogInfo("**************** genero aqui el views graf");
    const auto start = float(MathFuncs::RandomRange(30, 80)), rise = float(MathFuncs::RandomRange(10, 40)),
               fall = float(MathFuncs::RandomRange(30, 60));
    return {start, rise, fall, MathFuncs::RandomRange(.1f * publishedTime, .7f * publishedTime)};
}
// The age is a sum of many small steps, which can miss a whole day by a rounding error.
bool IsADayOld(const DAO::Video& video) {
    return video.Video_age > .999f;
}

}  // namespace

void VideoMaker::UpdatePublishedState(float current_time, float delta_time) {
    loadTrending(current_time);
    if (!views_graf) views_graf = std::make_unique<JumpingSharkGrafData>(AnyCurve(data->Published_time));
    if (HasStopped(current_time) && IsADayOld(*data)) return UpdateEndedState(current_time);
    channel = ChannelDAO::getChannel(channelType);
    data->Video_age = std::min(default_video_life_time, data->Video_age + delta_time);
    GainViews(delta_time);
    CountVotes();
    CalculateVideoMoney();
    NoteProgress(current_time);
    views_graf->Update(delta_time);
    if (timeSaveCount_ < 0) {
        Save();
        channel->Save();
        timeSaveCount_ = 8;
    }
    --timeSaveCount_;
}

void VideoMaker::loadTrending(float current_date) {
    trending_uncapped = loadSpecificTrending(current_date);
    trending = std::max(5.f, trending_uncapped);
}
void VideoMaker::loadAudience() {
    const float market = MarketData::PotentialAudience[MarketOf(*channel)];
    default_audience = std::max(50.f, market - float(channel->Subscribers) / 10000);
}

// True if the curve of views or the video's trend has fallen to 1, or if a block of four hours has ended
// without a view.
bool VideoMaker::HasStopped(float current_time) {
    const int block = int((current_time - std::floor(current_time)) * 24) / (24 / blocksPerDay);
    bool wasSilent = false;
    if (block != block_) {
        wasSilent = block_ >= 0 && viewsInBlock_ == 0;
        viewsInBlock_ = 0;
        block_ = block;
    }
    return wasSilent || views_graf->current_value <= 1 || trending_uncapped <= 1;
}

void VideoMaker::GainViews(float days) {
    DAO::Video& row = *data;
    const float score = PercentualScore();
    // A better video is watched by more of the subscribers whom it suits.
    const float eagerness = (row.Trending_video_type * .7f / 100 + .3f) * (score * .5f + .5f) *
                            ((default_video_life_time - row.Video_age) * .25f) *
                            (trending * .25f / 100 + .75f) * (AppetiteOf(*channel) * .75f / 100 + .25f);
    const float fans = (row.Target_adequation * score - row.Subscribers_views) * eagerness * days;
    row.Subscribers_views += fans;

    loadAudience();
    const auto level = float(Engine::Get()->vidstar->getChannelLevel(channelType));
    const float fame = std::min(8.f, level * level / 50 + 1);
    const float perDay = trending * default_audience * fame * MarketData::OrganicViewsFactor *
                         MarketFit(row) * std::sqrt(getAbsoluteScore(row)) * 5;
    const float strangers =
        GetModifyPercentTalent() * perDay * days * promote * (views_graf->current_value / 100);

    const std::int64_t gained = std::int64_t(strangers) + std::int64_t(fans);
    row.Views_organic += std::int64_t(strangers);
    row.Views_subcribers += std::int64_t(fans);
    row.Views += gained;
    viewsInBlock_ += gained;
}

// Works out the votes, and how many subscribers the video brings. If the like ratio is below .5, the
// channel loses subscribers.
void VideoMaker::CountVotes() {
    DAO::Video& row = *data;
    const float liked = row.Like_ratio < 0 ? 0 : std::pow(row.Like_ratio, .2f);
    const float voters = (std::abs(liked - .5f) + .5f) * float(row.Views) * .01f;
    row.Likes = std::int64_t(row.Like_ratio * voters) + videoComments->comment_likes;
    row.Dislikes = std::int64_t(std::max(0.f, 1 - liked) * voters) + videoComments->comment_dislikes;
    row.Likes += std::int64_t(CalculeTalentLikeModifier() * float(row.Likes));
    if (const std::int64_t votes = row.Likes + row.Dislikes; votes > row.Views) {
        row.Likes = row.Likes * row.Views / votes;
        row.Dislikes = row.Views - row.Likes;
    }
    row.Subscribers =
        std::int64_t((row.Like_ratio - .5f) * float(row.Views_organic) / getNewSubscribersPerViewsFactor() *
                     CalculeTalentSubsModifier() * CalculeChannelSubsModifier());
}
float VideoMaker::getNewSubscribersPerViewsFactor() const {
    return std::pow(float(std::min(15, getVidstarChannelLevel())) * 1.3f, .6f) * .9f;
}

// Notes how many views each block of four hours has brought, in all and from subscribers.
void VideoMaker::NoteProgress(float current_time) {
    DAO::Video& row = *data;
    const auto block = std::ptrdiff_t((current_time - row.Start_phase_time) * blocksPerDay);
    if (std::ssize(progress_values) < block + 1) {
        row.Last_total_views = row.Views;
        row.Last_subscribers_views = std::int64_t(row.Subscribers_views);
        progress_values.push_back(0);
        progress_values_subs.push_back(0);
    }
    if (block < 0 || block >= std::ssize(progress_values)) return;
    progress_values_subs.resize(std::max(progress_values_subs.size(), progress_values.size()));
    progress_values[std::size_t(block)] = int(row.Views - row.Last_total_views);
    progress_values_subs[std::size_t(block)] = int(row.Subscribers_views - float(row.Last_subscribers_views));
}

// Works out the ad money for all views so far. It is 0 while the channel has too few subscribers.
float VideoMaker::CalculateVideoMoney() {
    network_cpm = ChannelDAO::GetCPM();  // the player may have joined or left a network since the last hour
    return data->Money = Engine::Get()->narrativa->CanReceiveMoneyFromvideos() ? AdMoney() : 0;
}
float VideoMaker::AdMoney() const {
    const DAO::Video& row = *data;
    const auto paidFor = [](float target) -> const TargetPublic& {
        return MarketData::cpm_weight[std::size_t(MarketData::getReferenceSegment(target))];
    };
    const float worth = paidFor(row.Target_serious_humour).serious_humour +
                        paidFor(row.Target_knowledge_entertainment).knowledge_entertainment +
                        paidFor(row.Target_age).age + paidFor(row.Target_sex).sex;
    const float ads = MarketData::MarketCPM[MarketOf(*channel)] * worth * float(row.Views) / 1000;
    const float sponsor =
        channelType == ChannelType::Moda ? VideoRules::TalentFactor(VideoRules::Talent::Sponsored) : 1;
    // The maker's share of the ad money is half at level 1 and falls slowly, to 30 % at level 10.
    const float share = std::pow(float(getVidstarChannelLevel()), -.225f) / 2;
    return std::trunc(std::max(1.f, ads * sponsor * network_cpm * share));
}
float VideoMaker::Earned(const DAO::Video& row) {
    return std::trunc(row.Money + row.Money_crowdfunding);
}
float VideoMaker::ToBePaid(const DAO::Video& row) {
    return ChannelDAO::num_strikes > 0 ? std::trunc(row.Money_crowdfunding) : Earned(row);
}
