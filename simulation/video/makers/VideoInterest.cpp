// How much people want to see a video on the day it goes out.
#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Company_data.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Video.h"
#include "data/tables/Video_type.h"
#include "data/tables/Vidstar.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/video/makers/VideoRules.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"

// Returns how much people wish for a video, in percent. The interest in its kind counts three times as much
// as the mood of the fans.
static float WishFor(float kind, float fans) {
    return std::clamp((3 * kind + fans) * .25f, 0.f, 100.f);
}
static float InterestIn(float wish, float subject, float means) {
    return std::max(0.f, wish * (subject + means) / 200);
}

void VideoMaker::readyToPublish() {
    channel->Trending = getVideoTreding();
    channel->Video_needed = 100;
    channel->Save();
}

int VideoMaker::getVideoTreding() {
    const auto& balance = *DAO::DAOExcel::Game_balance;
    const auto low = float(balance.moral_trendeing_low_value->Value),
               high = float(balance.moral_trendeing_high_value->Value);
    const bool isLesson = videoType == VideoType::Music_Lessons;
    // Delete the comments that an earlier call of this function has written, because it writes new ones.
    videoComments->Forget();
    loadBaseTrending(Engine::Get()->current_day);
    const float own = getInterest(), partner = getFriendInterest();
    data->Colab_interest = std::int64_t(partner);
    const DAO::Channel& now = *ChannelDAO::getChannel();
    data->Bufmodificator = now.Bufduration > 0 ? float(now.Bufmodificator) : 0;
    constexpr int shownOften = 2;
    if (!isLesson && own < low &&
        ChannelDAO::GetNumberVideosDonePerEntity(data->Id_channel, data->Extra_id) >= shownOften)
        generateTooMuchVideosComment();

    const float total = own + partner + data->Bufmodificator;
    data->Interest =
        isLesson ? total
                 : InterestIn(total, float(data->Starting_trending_1), float(data->Starting_trending_2));
    if (total < low) generateBadInterestComment();
    if (total > high) generateGoodInterestComment();
    return int(data->Interest);
}

float VideoMaker::getInterest() {
    data->Trending_video_type = std::clamp(getInterestSpecific(), 0.f, 100.f);
    return WishFor(data->Trending_video_type, float(channel->Status));
}

// ---- Interest that a partner adds. A famous one adds more.

namespace {

float PullOf(const DAO::Vidstar& maker, const DAO::Vidstar& partner) {
    const int place = VidstarDAO::GetRanking(partner);
    return 5 * float(std::clamp(VidstarDAO::GetRanking(maker) - (place > 0 ? place : 100), -5, 10));
}
// Returns which share of the interest that a partner adds is left after `done` videos like this one. From
// `enough` videos on, it is at most 35 %.
float FreshnessOf(float done, float enough) {
    if (done < enough) return 1 - .3f * std::clamp(done / enough, 0.f, 1.f);
    return .35f - .25f * std::clamp((done - enough) / 2, 0.f, 1.f);
}

}  // namespace

float VideoMaker::getFriendInterest() {
    if (!IsWithFriend()) return 0;
    const float pull = PullOf(*vidstar, *collaborator->data);
    if (IsForEveryChannel(videoType)) {
        if (collaborator->data->Is_professional == 1) return pull;
        if (collaborator->data->Is_professional == 2) {
            const auto company = CompanyDAO::GetCompanyByRepresentant(collaborator->GetID());
            return company ? float(company->Popularity) / 2 : 0;
        }
        data->Starting_trending_2 = 20;
        return 0;
    }
    const int done = ChannelDAO::GetNumberVideosDone(data->Id_channel, data->Extra_id, videoType);
    return std::max(0.f, pull) * FreshnessOf(float(done), float(vTypeDAO->Max_videos_per_item));
}
